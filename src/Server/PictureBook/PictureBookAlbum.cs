/*
 * Builds the picture book's page of story stills for one player and remembers which ones were
 * looked at. Both public methods start from the same private query, which works out each still's
 * state from the episodes read and the ids in CollectionBook. Describe changes nothing, so a reply
 * that should show the new marks must be built before See is called.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The numbers are the protocol's.</summary>
enum StillKind
{
    Story = 1,
    Character = 2,
}

/// <summary>The stills of the stories. Reading an episode unlocks its stills.</summary>
static class PictureBookAlbum
{
    public static PictureBookHistoryListEntity Describe(Call call, StillKind kind)
    {
        PictureBookStillEntity[] stills = Stills(call, kind);
        return new PictureBookHistoryListEntity
        {
            still_type = (int)kind,
            still_count = stills.Count(still => still.is_get.IsSet()),
            max_still_count = stills.Length,
            notice_flg = stills.Any(still => still.notice_flg.IsSet()).AsFlag(),
            still_list = stills,
        };
    }

    /// <summary>
    /// Only unlocked stills are stored, so one that is unlocked later still shows up as new.
    /// </summary>
    public static void See(Call call, StillKind kind) =>
        call
            .Player.Get<CollectionBook>()
            .Stills.UnionWith(Stills(call, kind).Where(still => still.is_get.IsSet()).Select(still => still.still_id));

    /// <summary>In story order, with the unlocked ones first.</summary>
    static PictureBookStillEntity[] Stills(Call call, StillKind kind)
    {
        HashSet<int> seen = call.Player.Get<CollectionBook>().Stills;
        // The sort is stable, so episodes keep the table's order within the read and the unread
        // group.
        return
        [
            .. from episode in EpisodeTable.All
            where kind == (episode.Story.Kind == StoryKind.Unit ? StillKind.Character : StillKind.Story)
            let isRead = call.HasRead(episode)
            orderby isRead descending
            from still in episode.Stills ?? []
            select new PictureBookStillEntity
            {
                still_id = still.Id,
                illust_id = $"{still.Id}",
                is_get = isRead.AsFlag(),
                notice_flg = (isRead && !seen.Contains(still.Id)).AsFlag(),
            },
        ];
    }
}
