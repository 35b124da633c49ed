namespace VEM.Missions;

/// <summary>The panels of a trophy's detail.</summary>
public enum PopupTrophyDetailEventType
{
    /// <summary>The score, with the teams and lines of one battle.</summary>
    None = 0,

    /// <summary>Stars and floors.</summary>
    Finis = 1,

    /// <summary>Score and ranking, with teams and lines by round.</summary>
    SoloRaid = 2,
}

/// <summary>An event's trophies, and what the best of them was won with.</summary>
public sealed class PopupTrophyDetailModel : PopupModel
{
    const float TabFontSize = 14;

    public PopupTrophyDetailModel(TrophyEventDataModel trophies, TrophyDetailEntity detail)
        : base(PopupLayer.First, PopupButtons.Cross, autoHide: true)
    {
        (TrophyEventDataModel, Detail) = (trophies, detail);
        if (detail.battle_detail_list.Length > 0)
            TabModel.SetTabsValue([
                .. detail.battle_detail_list.Select(
                    (_, id) => new TabItemModel(id, isUnlocked: true, selected: id == 0, $"ROUND{id + 1:00}", TabFontSize, "")
                ),
            ]);
    }

    public TrophyEventDataModel TrophyEventDataModel { get; }
    public TrophyDetailEntity Detail { get; }

    /// <summary>One for each round.</summary>
    public TabModel TabModel { get; } = new();

    public PopupTrophyDetailEventType EventType =>
        (QuestEventType)Detail.quest_type switch
        {
            QuestEventType.ExtraFinis => PopupTrophyDetailEventType.Finis,
            QuestEventType.SoloRaidEvent => PopupTrophyDetailEventType.SoloRaid,
            _ => PopupTrophyDetailEventType.None,
        };

    /// <summary>Those of the selected round.</summary>
    public ListModel TeamList =>
        ListModel.OfClickable(Round.clear_team_list.Select((team, position) => new PopupTrophyTeamListItemModel(position, team)));

    /// <inheritdoc cref="TeamList"/>
    public ListModel ScoreList => ListModel.OfClickable(Round.score_detail.Select(line => new PopupTrophyScoreListItemModel(line)));

    TrophyBattleDetailEntity Round => Detail.battle_detail_list.ElementAtOrDefault(TabModel.GetSelectedTabValue()) ?? new();
}
