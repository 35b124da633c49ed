/*
 * Answers the client's requests about the picture book. List rebuilds the characters, equipment
 * and albums from the player's books, and raises a chapter's notice if at least one entry below it
 * has one. The Check handlers record pages as seen, which is what clears those notices when List
 * runs again.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The picture book: everything that can be collected, and what the player owns and has looked at.</summary>
sealed class PictureBookEndpoints : IEndpoints
{
    const int CheckVoices = 1;
    const int CheckDirections = 2;

    public void Add(EndpointTable table)
    {
        table.On(ApiName.PictureBookList, List);
        table.On(ApiName.PictureBookEquipNotice, CheckEquipment);
        table.On<PictureBookUnitNoticeRequest>(ApiName.PictureBookUnitNotice, CheckCharacter);
        table.On<PictureBookAlubumNoticeRequest>(ApiName.PictureBookAlbumNotice, CheckAlbum);
    }

    static PictureBookListEntity List(Call call)
    {
        PictureBookUnitListEntity[] camps = [.. Enum.GetValues<Camp>().Select(camp => PictureBookCharacters.Describe(call, camp))];
        PictureBookEquipListEntity[] parts = [.. Enum.GetValues<EquipmentPart>().Select(part => PictureBookEquipment.Describe(call, part))];
        PictureBookHistoryListEntity[] albums = [.. Enum.GetValues<StillKind>().Select(kind => PictureBookAlbum.Describe(call, kind))];
        // The notices are read back from the rows just built, so a chapter's flag can't disagree
        // with its entries. Characters and equipment are flattened first; an album kind carries
        // its own flag.
        return new()
        {
            unit_book_list = camps,
            unit_notice_flg = camps.SelectMany(camp => camp.unit_list).Any(unit => unit.notice_flg.IsSet()).AsFlag(),
            equip_book_list = parts,
            equip_notice_flg = parts.SelectMany(part => part.equip_list).Any(kind => kind.notice_flg.IsSet()).AsFlag(),
            album_book_list = albums,
            album_notice_flg = albums.Any(album => album.notice_flg.IsSet()).AsFlag(),
        };
    }

    static void CheckEquipment(Call call)
    {
        // The request names no kind, so all known equipment becomes seen at once. The union keeps
        // what was seen before.
        call.Player.Get<CollectionBook>().Equipment.UnionWith(call.Player.Get<EquipmentBook>().Known);
    }

    static void CheckCharacter(Call call, PictureBookUnitNoticeRequest request)
    {
        // An unknown character or page is refused before anything is marked.
        if (CharacterTable.Find(request.unit_id) is not { } who || request.check_type is not (CheckVoices or CheckDirections))
            throw Refusal.Notice("そのページは図鑑にありません。");
        if (request.check_type == CheckVoices)
            PictureBookCharacters.SeeVoices(call, who);
        else
            PictureBookCharacters.SeeDirections(call, who);
    }

    static void CheckAlbum(Call call, PictureBookAlubumNoticeRequest request)
    {
        // The cast accepts any number, so only IsDefined keeps unknown kinds out.
        var kind = (StillKind)request.check_type;
        if (!Enum.IsDefined(kind))
            throw Refusal.Notice("そのアルバムはありません。");
        PictureBookAlbum.See(call, kind);
    }
}
