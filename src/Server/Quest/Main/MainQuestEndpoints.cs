using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The main quest's list and the detail of its stages. The client expects all lists in descending order.</summary>
sealed class MainQuestEndpoints : IEndpoints
{
    /// <summary>Not 0, because the client would take that for a running box gacha.</summary>
    const int NoBoxGacha = -1;

    enum ClearMark
    {
        None = 0,
        Cleared = 1,
        Perfect = 2,
    }

    public void Add(EndpointTable table)
    {
        table.On(ApiName.MainStageList, List);
        table.On<QuestStageDetailRequestEntity, QuestStageDetailResultEntity>(ApiName.MainStageDetail, Detail);
    }

    static QuestStageListResultEntity List(Call call)
    {
        Unlock[] news = call.TakeNewUnlocks(
            call.Player.Get<UnlockBook>().Listed,
            [.. Chapters(call), .. Unlocks.All.Where(unlock => unlock.Title is not null)]
        );
        return new()
        {
            contents_list = [.. Enum.GetValues<Difficulty>().Select(difficulty => Block(call, difficulty))],
            unlock_list = [.. news.DistinctBy(unlock => unlock.Title).Select(unlock => unlock.AsEntity())],
            box_gacha_quest_id = call.MainQuestBox()?.Id ?? NoBoxGacha,
            show_sub_tutorial = news.Any(unlock => unlock.Name == Unlocks.Hard).AsFlag(),
            leader_unit_list = [.. TeamSet.Ordinary.Ids.Select(id => LeaderOf(call, id))],
        };
    }

    static int LeaderOf(Call call, int team) => call.Player.Get<TeamBook>().Get(TeamSet.Ordinary, team).Characters.FirstOrDefault();

    /// <summary>
    /// When a clear unlocks a chapter of the main story, the player gets a link to the story's next chapter. One that has begun is not
    /// announced as new: when it has been read to its end, this one is.
    /// </summary>
    static IEnumerable<Unlock> Chapters(Call call) =>
        call.NextChapter() is not { } next || call.HasRead(next.Episodes[0])
            ? []
            : StoryTable
                .Of(StoryKind.Main)
                .Select(chapter => chapter.Episodes[0])
                .Where(first => first.Stage > 0 && !call.HasRead(first))
                .Select(first => new Unlock(
                    $"chapter {next.Id}",
                    first.Stage,
                    $"メインストーリー {next.Number}",
                    new Link(MoveType.Story)
                ));

    static QuestStageListContentsListEntity Block(Call call, Difficulty difficulty)
    {
        QuestListChapterListEntity[] chapters = [.. MainQuestTable.Chapters.Reverse().Select(chapter => Show(call, chapter, difficulty))];
        return new QuestStageListContentsListEntity
        {
            class_type = (int)difficulty,
            is_unlock = chapters[^1].is_unlock,
            unlock_condition = chapters[^1].unlock_condition,
            quest_list = chapters,
        };
    }

    static QuestListChapterListEntity Show(Call call, Chapter chapter, Difficulty difficulty)
    {
        var progress = call.Player.Get<MainQuestBook>();
        MainStage[] stages = [.. MainQuestTable.StagesOf(chapter, difficulty)];
        MainStage[] ordinary = Array.FindAll(stages, stage => !stage.Stage.IsChallenge);
        int cleared = ordinary.Count(stage => progress.Stages.IsCleared(stage.Id));
        ClearMark mark =
            cleared < ordinary.Length ? ClearMark.None
            : stages.All(stage => progress.Stages.Of(stage.Id).Rank == StageRules.Values.TopRank) ? ClearMark.Perfect
            : ClearMark.Cleared;
        string? lockText = progress.LockOf(stages[0]);
        return new QuestListChapterListEntity
        {
            quest_no = chapter.Number,
            quest_id = chapter.Id,
            quest_name = chapter.Name,
            quest_img_name = chapter.Picture,
            is_unlock = (lockText is null).AsFlag(),
            unlock_condition = lockText ?? "",
            clear_status = (int)mark,
            quest_progress = 100 * cleared / ordinary.Length,
            challenge_popup_text = "この任務の達成報酬は、すべて受け取りました。\nもう一度チャレンジステージに挑みますか？",
            // The client treats a chapter without stages as locked.
            stage_list = lockText is null
                ? [.. stages.Reverse().Select(stage => call.AsListed(stage.Stage, progress.Stages, progress.LockOf(stage)))]
                : [],
        };
    }

    /// <summary>Only the stage id is used: the client may send an outdated quest id, or none.</summary>
    static QuestStageDetailResultEntity Detail(Call call, QuestStageDetailRequestEntity request)
    {
        var progress = call.Player.Get<MainQuestBook>();
        Stage stage = progress.Enter(request.stage_id).Stage;
        Stage shown = stage with { Drops = [.. stage.Drops, .. MainQuestFamily.Promise(call, stage).Select(find => new Drop(find))] };
        return call.AsDetail<QuestStageDetailResultEntity>(shown, progress.Stages);
    }
}
