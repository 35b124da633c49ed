using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class WearingTests : ServerTestBase
{
    const int Ruri = 1002001;
    const int AkarisOwn = 31003;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.Seasoned };

    OwnedEquipment[] Pieces => Arrange(call => call.Player.Get<EquipmentBook>().Pieces.ToArray());

    int SerialOf(int id) => Pieces.First(piece => piece.Id == id).Serial;

    Task<CharaDetailChangeEquipResultRepository> Wear(int unit, params (int Part, int Serial)[] slots) =>
        Ask<CharaDetailChangeEquipResultRepository>(
            ApiName.CharaChangeEquip,
            new CharaDetailChangeEquipRequestEntity
            {
                unit_id = unit,
                change_equip_list = [.. slots.Select(slot => new ChangeEquipEntity { equip_part = slot.Part, u_equip_id = slot.Serial })],
            }
        );

    [Fact]
    public async Task A_set_that_does_not_fit_changes_nothing()
    {
        await SignIn();
        (int weapon, int ornament) = (SerialOf(10003), SerialOf(AkarisOwn));
        int[] before = [.. Pieces.Select(piece => piece.Wearer)];
        (int, int)[][] sets =
        [
            [(1, weapon), (2, 0), (3, ornament)],
            [(1, weapon), (2, weapon), (3, 0)],
            [(1, weapon), (1, 0), (3, 0)],
            [(1, weapon)],
            [(1, weapon), (2, -1), (3, 0)],
        ];
        foreach ((int, int)[] set in sets)
        {
            await Wear(Ruri, set);
            Assert.Contains(Envelope.code, (int[])[Refusal.NoticeOnly, Refusal.Plain]);
        }
        Assert.Equal(before, Pieces.Select(piece => piece.Wearer));
    }

    [Fact]
    public async Task The_automatic_choice_never_lowers_what_was_asked_for()
    {
        await SignIn();
        Func<StatusEntity, float>[] figures =
        [
            total => total.hp,
            total => total.attack,
            total => total.ex_gauge_rate,
            total => -total.min_wt,
        ];
        foreach (int who in Arrange(call => call.Player.Get<CharacterBook>().Characters.Select(owned => owned.Id).ToArray()))
        {
            foreach (var (index, figure) in figures.Index())
            {
                (StatusEntity total, int power, int[] others) = Now(who);
                await Ask<UnitAutoEquipRepository>(
                    ApiName.CharaAutoEquip,
                    new UnitAutoEquipRequestEntity { unit_id = who, priority_type = index + 1 }
                );
                var after = Now(who);
                Assert.True(figure(after.Total) >= figure(total), $"{who} has less of figure {index}");
                Assert.True(after.Power >= power * 0.85, $"{who} gives up too much power: {power} > {after.Power}");
                Assert.Equal(others, after.Others);
            }
        }

        (StatusEntity Total, int Power, int[] Others) Now(int who) =>
            Arrange(call =>
            {
                var standing = call.StatsOf(call.Player.Get<CharacterBook>().Get(who));
                return (
                    standing.Total(),
                    standing.Power(),
                    Pieces.Where(piece => piece.Wearer is not 0 && piece.Wearer != who).Select(piece => piece.Serial).ToArray()
                );
            });
    }
}
