namespace VEM.Quest;

/// <summary>
/// The marks that show how well something was cleared, for all rows within this object. An unknown rank gets the first mark.
/// </summary>
public sealed class QuestCommonResourceSettings : Component
{
    [FromTemplate]
    Sprite[] chapterMarks = [];

    [FromTemplate]
    Sprite[] stageMarks = [];

    [FromTemplate]
    Sprite[] towerMarks = [];

    public Sprite? GetClearedImage(int clearStatus) => Mark(chapterMarks, clearStatus);

    public Sprite? GetClearRankImage(int rank) => Mark(stageMarks, rank);

    public Sprite? GetTowerRankImage(int rank) => Mark(towerMarks, rank);

    static Sprite? Mark(Sprite[] set, int index) => set.ElementAtOrDefault(index) ?? set.FirstOrDefault();
}
