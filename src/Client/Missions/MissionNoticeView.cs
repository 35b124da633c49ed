namespace VEM.Missions;

/// <summary>The banner that tells how far a mission is.</summary>
public sealed class MissionNoticeView : Component
{
    /// <summary>The longest title that stands in one line.</summary>
    const int LineLength = 11;

    const string Particles = "：をにでのがも";

    [FromTemplate]
    VEMTextLabel missionTitleText = null!;

    [FromTemplate]
    VEMTextLabel missionProgressText = null!;

    [FromTemplate]
    Slider progressGauge = null!;

    /// <summary>The stamp on a mission that is done.</summary>
    [FromTemplate]
    SceneObject stampRoot = null!;

    /// <summary>Brings the banner in and out; its length is that of the banner.</summary>
    [FromTemplate]
    TimelinePlayer missionAnimDirector = null!;

    /// <returns>Ends when the banner has gone.</returns>
    public async Task Show(MissionProgressDataEntity mission)
    {
        missionTitleText.SetText(InLines(mission.title));
        missionProgressText.SetText($"{mission.now_progress}/{mission.max_progress}");
        progressGauge.Max = mission.max_progress;
        progressGauge.Value = mission.now_progress;
        stampRoot.SetActive(mission.now_progress >= mission.max_progress);
        missionAnimDirector.Object.SetActive(true);
        missionAnimDirector.Play();
        await Clock.Until(() => !missionAnimDirector.IsPlaying, Gone);
        Hide();
    }

    /// <summary>
    /// Breaks a long title after the particle nearest to its middle, and the label shrinks it to fit. The label's own lines would be
    /// full, and in the middle of a word where no phrase ends near their end.
    /// </summary>
    static string InLines(string title)
    {
        if (title.Length <= LineLength)
            return title;
        int middle = title.Length / 2;
        int end = Enumerable
            .Range(1, title.Length - 1)
            .Where(index => Particles.Contains(title[index - 1]) && !Particles.Contains(title[index]))
            .DefaultIfEmpty(title.Length)
            .MinBy(index => Math.Abs(index - middle));
        return title.Insert(end, "\n").TrimEnd();
    }

    public void Hide() => missionAnimDirector.Object.SetActive(false);
}
