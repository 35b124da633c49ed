using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of choosing the home screen's characters and music.</summary>
public sealed class HomeChoiceTests : ServerTestBase
{
    const int Middle = 1;
    const int Akari = 1001001;
    const int Sora = 1009001;

    /// <summary>Returns the character in the middle of the home screen.</summary>
    async Task<HomeUnitEntity> Standing() => (await Ask<HomeUnitOnlyRepository>(ApiName.HomeUnitOnly)).result.home_unit_list[0];

    async Task<(int Place, int Unit, int View)[]> Put(int place, int unit, int view)
    {
        var request = new HomeUnitChangeRequestEntity
        {
            post_type = place,
            unit_id = unit,
            unit_view_type = view,
        };
        var answer = await Ask<HomeUnitChangeRepository>(ApiName.HomeUnitChange, request);
        return [.. answer.result.set_unit_list.Select(each => (each.post_type, each.unit_id, each.unit_view_type))];
    }

    [Fact]
    public async Task Places_are_filled_and_kept()
    {
        await SignIn();
        var list = (await Ask<HomeUnitListRepository>(ApiName.HomeUnitList)).result;
        Assert.Equal([Akari, Sora, 1008001], list.set_unit_list.Select(place => place.unit_id));
        Assert.Equal("天羽 そら", list.unit_list.Single(unit => unit.unit_id == Sora).character_name);

        // Nobody can be at two places, so the two characters swap.
        Assert.Equal([(1, Sora, 2), (2, Akari, 1), (3, 1008001, 1)], await Put(Middle, Sora, 2));
        await Restart();
        HomeUnitEntity standing = await Standing();
        Assert.Equal((Sora, 2), (standing.unit_illust_id, standing.unit_view_type));

        Assert.Equal((1, 0, 0), (await Put(Middle, 0, 0))[0]);
        standing = await Standing();
        Assert.Equal(1, standing.position);
        Assert.DoesNotContain(standing.unit_illust_id, new[] { 0, Sora, Akari, 1008001 });
    }

    [Theory]
    [InlineData(0, Akari, 1)]
    [InlineData(4, Akari, 1)]
    [InlineData(Middle, 1005001, 1)]
    [InlineData(Middle, Sora, 3)]
    public async Task What_a_player_cannot_choose_is_refused(int place, int unit, int view)
    {
        await SignIn();
        await Put(place, unit, view);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        Assert.Equal(Akari, (await Standing()).unit_illust_id);
    }

    [Fact]
    public async Task Music_is_chosen_among_what_the_players_rank_has_brought()
    {
        const int Crown = 15;
        await SignIn();
        JukeboxMusicEntity[] music = await Music();
        Assert.Equal("BGM_H007", music.Single(piece => piece.is_setting > 0).music_file_name);
        Assert.DoesNotContain(music, piece => piece.music_id == Crown);
        await Ask<JukeboxRequestRepository>(ApiName.JukeboxRequest, new JukeboxRequest { music_id = Crown });
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);

        Server.World.Accounts.All.Single().Get<ProfileBook>().Rank = 20;
        await Ask<JukeboxRequestRepository>(ApiName.JukeboxRequest, new JukeboxRequest { music_id = Crown });
        await Restart();
        Assert.Equal(Crown, (await Music()).Single(piece => piece.is_setting > 0).music_id);
        Assert.Equal("BGM_B005_loop", (await Ask<HomeDataRepository>(ApiName.HomeData)).result.bgm_id);
    }

    async Task<JukeboxMusicEntity[]> Music() => (await Ask<JukeboxMusicListRepository>(ApiName.JukeboxMusicList)).result.music_list;
}
