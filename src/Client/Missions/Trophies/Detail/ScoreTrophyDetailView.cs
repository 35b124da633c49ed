namespace VEM.Missions;

/// <summary>Shows the score of one round, with its parts and the teams. A solo raid also has a ranking, and a tab for each round.</summary>
[FromTemplate]
public sealed class ScoreTrophyDetailView : Component
{
    QuestSpriteScore totalScore = null!;
    ListView teamListView = null!;
    ListView scoreListView = null!;
    SceneObject noInfoTeamRoot = null!;
    SceneObject soloRaidRoot = null!;
    SoloRaidEventSpriteRanking spriteRanking = null!;
    TabView tabView = null!;

    public Observable<int> OnClickTab => tabView.OnClick;

    public void UpdateView(PopupTrophyDetailModel model)
    {
        bool isSoloRaid = model.EventType == PopupTrophyDetailEventType.SoloRaid;
        soloRaidRoot.SetActive(isSoloRaid);
        if (isSoloRaid)
            tabView.Show(model.TabModel);
        spriteRanking.UpdateRanking(model.Detail.ranking);
        totalScore.UpdateScore(model.Detail.score);
        ListModel teams = model.TeamList;
        noInfoTeamRoot.SetActive(teams.ListItems.Count == 0);
        Fill(teamListView, teams);
        Fill(scoreListView, model.ScoreList);
    }

    static void Fill(ListView list, ListModel rows)
    {
        if (list.GetItemViews().Count == 0)
            list.Initialize(rows);
        else
            list.UpdateView(rows, isReset: true);
    }
}
