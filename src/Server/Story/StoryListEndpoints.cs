/*
 * Answers the requests for the story library: the top page's marks, the three lists, the release
 * of an event episode and the note of which parts the player has seen. The lists are built from
 * StoryTable for each request, and the player's own progress comes from the call and her
 * StoryBook. A part takes its lock from its first chapter, and a chapter from its first episode,
 * so each needs at least one. Only Release and NoteSeenParts write to the StoryBook here.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The library's lists, the unlocking of event episodes, and the unlock animations of the main story's parts.</summary>
sealed class StoryListEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On(ApiName.StoryTop, Top);
        table.On(ApiName.StoryMainList, Parts);
        table.On(ApiName.StoryEventList, call => Events(call, EventStories(call)));
        table.On(ApiName.StoryUnitList, Units);
        table.On<MainStoryPartUnlockViewRequestEntity>(ApiName.MainPartUnlock, NoteSeenParts);
        table.On<UnlockEventStoryRequest, EventStoryChapterListEntity>(ApiName.UnlockEventStory, Release);
    }

    static StoryTopEntity Top(Call call) =>
        new()
        {
            main_story_batch = Notice(call, StoryTable.Of(StoryKind.Main)),
            event_story_batch = Notice(call, EventStories(call)),
            chara_story_batch = Notice(call, StoryTable.Of(StoryKind.Unit)),
        };

    /// <summary>
    /// Because of params, callers can pass one story or a whole sequence. The search ends at the
    /// first new episode, and an empty sequence gives 0.
    /// </summary>
    static int Notice(Call call, params IEnumerable<Story> stories) => stories.SelectMany(story => story.Episodes).Any(call.IsNew) ? 1 : 0;

    /// <summary>
    /// Grouping keeps the order of StoryTable.Of, which sorts by id, so the first chapter of a part
    /// is the one with the lowest id. Side parts, numbered from 1000, follow the main ones: 1, 2,
    /// 1001, 1002.
    /// </summary>
    static IEnumerable<IGrouping<int, Story>> AllParts =>
        StoryTable.Of(StoryKind.Main).GroupBy(chapter => chapter.Part).OrderBy(part => part.Key);

    static MainStoryPartListEntity Parts(Call call) => new() { part_list = [.. AllParts.Select(part => Part(call, part))] };

    static MainStoryPartEntity Part(Call call, IGrouping<int, Story> part)
    {
        MainStoryChapterEntiry[] chapters = [.. part.Select(chapter => Chapter(call, chapter))];
        // A part whose first episode has neither value above 0 counts as never locked, so it gets
        // no unlock animation. For the others, is_first_unlock is 1 only while the first chapter
        // is open and the part isn't in SeenParts yet.
        bool wasLocked = part.First().Episodes[0] is { After: > 0 } or { Stage: > 0 };
        return new()
        {
            part_number = part.Key,
            notice_flg = Notice(call, part),
            is_unlock = chapters[0].is_unlock,
            unlock_condition_text = chapters[0].unlock_condition_text,
            is_first_unlock = wasLocked && !call.Player.Get<StoryBook>().SeenParts.Contains(part.Key) ? chapters[0].is_unlock : 0,
            chapter_list = chapters,
        };
    }

    static MainStoryChapterEntiry Chapter(Call call, Story chapter)
    {
        ScenarioDetailEntity[] episodes = call.EpisodesOf(chapter);
        return new()
        {
            chapter_no = chapter.Id,
            chapter_name = chapter.Name,
            notice_flg = Notice(call, chapter),
            is_unlock = episodes[0].is_unlock,
            unlock_condition_text = episodes[0].unlock_condition_text,
            scenario_list = episodes,
        };
    }

    static void NoteSeenParts(Call call, MainStoryPartUnlockViewRequestEntity request)
    {
        // Tests the same episode from which the list takes a part's lock. The client's numbers are
        // only intersected with these, so a locked or unknown part can't be marked as seen: if
        // only part 1 is open, a request with 1, 2 and 99 adds just 1.
        IEnumerable<int> open = AllParts.Where(part => call.IsOpen(part.First().Episodes[0])).Select(part => part.Key);
        // The query above runs only here. Repeating a request changes nothing, since SeenParts
        // takes a union.
        call.Player.Get<StoryBook>().SeenParts.UnionWith(open.Intersect(request.part_number_list));
    }

    /// <summary>
    /// An event's story is added to the library after the player's first visit to the event, or when she has a key for it. Stories of events
    /// that no longer run are always listed.
    /// </summary>
    static IEnumerable<Story> EventStories(Call call) =>
        StoryTable
            .Of(StoryKind.Event)
            .Where(story =>
                EventTable.Find(story.Id) is not { } of
                || new EventVisit(call, of).HasEntered()
                || story.Episodes.Any(episode =>
                    call.HasRead(episode)
                    || call.HasReleased(episode)
                    || call.Player.Get<StoryBook>().Begun.Contains(episode.Id)
                    || (episode.Key is { } key && call.Held(key) > 0)
                )
            );

    static EventStoryChapterListEntity Events(Call call, IEnumerable<Story> stories) =>
        new() { event_list = [.. stories.Select(story => Event(call, story))] };

    static EventStoryChapterEntity Event(Call call, Story story)
    {
        ScenarioDetailEntity[] episodes = call.EpisodesOf(story);
        return new()
        {
            quest_id = story.Id,
            quest_name = story.Name,
            banner_id = $"{story.Banner}",
            notice_flg = Notice(call, story),
            // This marks the story only. Its episodes show that a key could unlock them, even if the player has none.
            is_release = story.Episodes.Any(episode => !call.IsOpen(episode) && episode.Key is { } key && call.CanPay(key)).AsFlag(),
            scenario_list = episodes,
        };
    }

    /// <summary>The client expects the event of the unlocked episode first in the list.</summary>
    static EventStoryChapterListEntity Release(Call call, UnlockEventStoryRequest request)
    {
        // Refuses an unknown id, an episode without a key and one that is already open. This must
        // come before the payment, or a repeated request would pay for the same episode again.
        if (EpisodeTable.Find(request.adv_id) is not { Key: { } key } episode || call.IsOpen(episode))
            throw Refusal.Notice("このストーリーは解放できません。");
        // Paying comes first, so if it throws, the episode isn't added to Released.
        call.Pay(key);
        // This must precede the building of the list. The key that kept the story listed may just
        // have been spent, and EventStories also accepts a story with a released episode.
        call.Player.Get<StoryBook>().Released.Add(episode.Id);
        // False sorts before true, and the sort is stable, so the other stories stay in the order
        // of their ids. With stories 10, 20 and 30 and an episode of 20, the result is 20, 10, 30.
        return Events(call, EventStories(call).OrderBy(story => story.Id != episode.Story.Id));
    }

    /// <summary>
    /// The join leaves out stories of characters that the player doesn't own, and owned characters
    /// without a story. The result follows the stories' ids, not the order in the CharacterBook.
    /// </summary>
    static UnitStoryChapterListEntity Units(Call call) =>
        new()
        {
            unit_list =
            [
                .. from story in StoryTable.Of(StoryKind.Unit)
                join owned in call.Player.Get<CharacterBook>().Characters on story.Id equals owned.Id
                select Unit(call, story, owned),
            ],
        };

    static UnitStoryChapterEntity Unit(Call call, Story story, OwnedCharacter owned) =>
        new()
        {
            character_id = owned.Who.CharacterId,
            unit_id = owned.Id,
            unit_illust_id = $"{owned.Id}",
            unit_view_type = owned.Form,
            character_name = owned.Who.Name,
            character_name_kana = owned.Who.Reading,
            unit_name = owned.Who.Nickname,
            love_lv = owned.LoveLevel,
            notice_flg = Notice(call, story),
            u_unit_id = owned.Serial,
            scenario_list = call.EpisodesOf(story),
        };
}
