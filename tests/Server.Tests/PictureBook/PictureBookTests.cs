using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class PictureBookTests : ServerTestBase
{
    const int Akari = 1001001;

    async Task<PictureBookListEntity> Book() => (await Ask<PictureBookListRepository>(ApiName.PictureBookList)).result;

    async Task<PictureBookUnitEntity> Page(int id) =>
        (await Book()).unit_book_list.SelectMany(camp => camp.unit_list).Single(unit => unit.unit_id == id);

    Task Check(int id, int type) =>
        Ask<PictureBookUnitNoticeRepository>(
            ApiName.PictureBookUnitNotice,
            new PictureBookUnitNoticeRequest { unit_id = id, check_type = type }
        );

    [Fact]
    public async Task The_book_lists_everything_in_the_order_that_the_client_relies_on()
    {
        await SignIn();
        PictureBookListEntity book = await Book();
        Assert.Equal([1, 2, 3], book.unit_book_list.Select(camp => camp.camp));
        Assert.Equal([1, 2, 3], book.equip_book_list.Select(part => part.equip_part));
        Assert.Equal([1, 2], book.album_book_list.Select(album => album.still_type));
        Assert.Equal(CharacterTable.All.Count(), book.unit_book_list.Sum(camp => camp.max_unit_count));
        foreach (PictureBookUnitEntity unit in book.unit_book_list.SelectMany(camp => camp.unit_list))
        {
            Assert.Equal([1, 2, 3, 4], unit.direction_list.Select(direction => direction.direction_type));
            Assert.InRange(unit.direction_list[3].cut_in_pattern, 1, 4);
            Assert.NotEmpty(unit.direction_list[3].dialogue);
            Assert.Distinct(unit.voice_list.Select(voice => voice.voice_id));
            Assert.Equal(unit.is_get > 0, unit.voice_list.Any(voice => voice.is_unlock > 0));
        }
        Assert.All(book.equip_book_list.SelectMany(part => part.equip_list), kind =>
            Assert.Equal(kind.max_resonance_count == 0 ? 2 : 3, kind.phase_status_list.Length)
        );
    }

    [Fact]
    public async Task Love_a_hearing_and_a_third_star_open_more_and_each_check_clears_only_its_own_marks()
    {
        await SignIn();
        Arrange(call =>
            (call.Player.Get<CharacterBook>().Get(Akari).Stars, call.Player.Get<CharacterBook>().Get(Akari).LoveLevel) = (1, 0)
        );
        Arrange(call => call.Player.Get<CollectionBook>().Voices.Clear());
        await Check(Akari, 1);
        await Check(Akari, 2);
        Assert.Equal(0, (await Page(Akari)).notice_flg);

        Arrange(call =>
            (call.Player.Get<CharacterBook>().Get(Akari).Stars, call.Player.Get<CharacterBook>().Get(Akari).LoveLevel) = (3, 2)
        );
        await Ask<HomeUnlockVoiceRepository>(ApiName.HomeUnlockVoice, new HomeUnlockVoiceRequestEntity { voice_id = Akari * 1000 + 16 });
        PictureBookUnitEntity her = await Page(Akari);
        Assert.Equal(["0016", "0017"], her.voice_list.Where(voice => voice.notice_flg > 0).Select(voice => voice.voice_id[^4..]));
        Assert.Equal([0, 0, 0, 1], her.direction_list.Select(direction => direction.notice_flg));

        await Check(Akari, 1);
        await Restart();
        await SignIn();
        her = await Page(Akari);
        Assert.Equal((0, 1, 1), (her.voice_notice_flg, her.direction_notice_flg, her.notice_flg));
    }

    [Fact]
    public async Task Equipment_stays_obtained_when_it_is_gone_and_is_new_until_it_was_seen()
    {
        await SignIn();
        int kind = Arrange(call => EquipmentTable.All.First(each => !call.Player.Get<EquipmentBook>().Known.Contains(each.Id)).Id);
        Arrange(call => call.Grant(Reward.Equipment(kind)));
        Arrange(call => call.Player.Get<EquipmentBook>().Pieces.Clear());
        Assert.Equal((1, 1, 1), await State());
        await Ask<PictureBookEquipNoticeRepository>(ApiName.PictureBookEquipNotice);
        Assert.Equal((1, 0, 0), await State());

        async Task<(int, int, int)> State()
        {
            PictureBookListEntity book = await Book();
            PictureBookEquipEntity entry = book.equip_book_list.SelectMany(part => part.equip_list).Single(each => each.equip_id == kind);
            return (entry.is_get, entry.notice_flg, book.equip_notice_flg);
        }
    }
}
