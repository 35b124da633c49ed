using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class RosterTests : ServerTestBase
{
    async Task<UnitEntity[]> Characters() => (await Ask<UnitListRepository>(ApiName.UnitList)).result.unit_list;

    async Task<SisterEntity[]> Sisters() => (await Ask<SisterListRepository>(ApiName.SisterList)).result.sister_unit_list;

    async Task<int> HubBadge() => (await Ask<PreparationTopRepository>(ApiName.PreparationTop)).result.chara_batch;

    [Fact]
    public async Task Who_was_gained_is_new_in_the_first_list_only_and_on_the_hub_until_then()
    {
        await SignIn();
        await Characters();
        await Sisters();
        Assert.Equal(0, await HubBadge());

        Arrange(call => call.Grant(Reward.Character(1016001), Reward.Sister(2009001)));
        await Restart();
        Assert.Equal(2, await HubBadge());

        UnitEntity[] first = await Characters();
        Assert.Equal(first.MaxBy(unit => unit.u_unit_id), Assert.Single(first, unit => unit.notice_flg == 1));
        Assert.Equal(1, await HubBadge());
        Assert.Equal(2009001, Assert.Single(await Sisters(), sister => sister.notice_flg == 1).sister_unit_id);

        await Restart();
        Assert.DoesNotContain(await Characters(), unit => unit.notice_flg != 0);
        Assert.DoesNotContain(await Sisters(), sister => sister.notice_flg != 0);
        Assert.Equal(0, await HubBadge());
    }
}
