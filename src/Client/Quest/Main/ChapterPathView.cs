namespace VEM.Quest;

/// <summary>The path through a chapter: a point for each of its stages, and the team's leader on the stage to play next.</summary>
[FromTemplate]
public sealed class ChapterPathView : Component
{
    /// <summary>How far above the middle of a point the leader stands.</summary>
    const float Standing = 10;

    /// <summary>An object for each stage, in order. It contains the stage's point and the line that leads to the point.</summary>
    SceneObject[] steps = [];

    /// <summary>The pictures of the points, in the order of the steps.</summary>
    Image[] points = [];

    SDCharacterView traveller = null!;

    /// <summary>A point's pictures: for a locked stage, for the stage to play next, and for a cleared one.</summary>
    public Sprite[] Pictures { get; set; } = [];

    /// <param name="leader">The id of the team's leader; 0 shows nobody.</param>
    public void Show(IEnumerable<QuestSubListItemModel> rows, int leader)
    {
        QuestSubListItemModel[] stages = [.. rows.Where(row => !row.IsChallengeQuest).OrderBy(row => row.ItemNo).Take(steps.Length)];
        for (int i = 0; i < steps.Length; i++)
        {
            steps[i].SetActive(i < stages.Length);
            if (i < stages.Length)
                points[i].Sprite = Pictures[
                    stages[i].IsLocked ? 0
                    : stages[i].IsNext ? 1
                    : 2
                ];
        }
        int here = Array.FindIndex(stages, stage => stage.IsNext);
        SceneObject point = steps[here >= 0 ? here : Math.Max(0, stages.Length - 1)];
        traveller.Place.LocalPosition = point.Place.LocalPosition + new Vector3(0, Standing, 0);
        traveller.Object.SetActive(leader > 0);
        if (leader > 0)
            traveller.UpdateChara(LoadCharacterSkeleton.GetSDCharacterSkeletonPath(leader), speed: 1, isLoop: true).Forget();
    }
}
