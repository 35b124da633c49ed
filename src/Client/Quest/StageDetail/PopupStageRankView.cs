namespace VEM.Quest;

/// <summary>What each clear rank asks for, from the highest down to the first that asks nothing.</summary>
[FromTemplate]
public sealed class PopupStageRankView : Component
{
    SceneObject[] blocks = [];
    Image[] conditionMark = [];
    VEMTextLabel[] conditionText = [];

    /// <summary>By rank, from <see cref="lowestRank"/> on.</summary>
    [FromTemplate]
    Sprite[] marks = [];

    [FromTemplate]
    int lowestRank;

    public void UpdateScoreCondition(QusetStageDetailRankConditionEntity[] conditions)
    {
        ILookup<int, string> texts = conditions.ToLookup(condition => condition.rank, condition => condition.detail);
        int highest = conditions.Select(condition => condition.rank).DefaultIfEmpty().Max();
        bool isListed = true;
        for (int i = 0; i < blocks.Length; i++)
        {
            int rank = highest - i;
            isListed &= texts.Contains(rank);
            blocks[i].SetActive(isListed);
            conditionText[i].SetText(string.Join('\n', texts[rank]));
            conditionMark[i].Sprite = marks.ElementAtOrDefault(rank - lowestRank);
        }
    }
}
