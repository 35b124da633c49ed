namespace VEM.Missions;

/// <summary>The banner that shows the progress of a mission.</summary>
[FromTemplate]
public sealed class MissionNoticeView : Component
{
    /// <summary>The maximum length of a title that is written on one line.</summary>
    const int LineLength = 11;

    /// <summary>
    /// How far the banner moves to the left if it would otherwise cover the title of a popup, or of a screen without a back button.
    /// </summary>
    const float IntoCorner = -80;

    /// <summary>
    /// How far the banner moves to the middle on screens without a header, because it would otherwise cover the title of a battle's result.
    /// </summary>
    const float ToMiddle = 606;

    const string Particles = "：をにでのがも";

    VEMTextLabel missionTitleText = null!;
    VEMTextLabel missionProgressText = null!;
    Slider progressGauge = null!;

    /// <summary>The stamp that marks the mission as achieved.</summary>
    SceneObject stampRoot = null!;

    /// <summary>The animation that moves the banner in and out. Its length is the time for which the banner is shown.</summary>
    TimelinePlayer missionAnimDirector = null!;

    Vector3 home;

    protected override void Awake() => home = missionAnimDirector.Place.LocalPosition;

    /// <returns>A task that ends when the banner has disappeared.</returns>
    public async Task Show(MissionProgressDataEntity mission)
    {
        missionTitleText.SetText(InLines(mission.title));
        missionProgressText.SetText($"{mission.now_progress}/{mission.max_progress}");
        progressGauge.Max = mission.max_progress;
        progressGauge.Value = mission.now_progress;
        stampRoot.SetActive(mission.now_progress >= mission.max_progress);
        missionAnimDirector.Object.SetActive(true);
        missionAnimDirector.Play();
        while (missionAnimDirector.IsPlaying)
        {
            // Do this in each frame, because a popup can open while the banner is shown.
            MoveOffTitles();
            await Clock.NextFrame(Gone);
        }
        Hide();
    }

    static bool IsTitleInCorner =>
        HeaderController.IsActive()
        && HeaderController.GetModel() is { UseBackBtn.CurrentValue: false, ScreenName.CurrentValue: not TextType.NONE };

    void MoveOffTitles()
    {
        float aside =
            GameManager.Existing?.AndroidController?.PopupIndexList.Count > 0 || IsTitleInCorner ? IntoCorner
            : HeaderController.IsActive() ? 0
            : ToMiddle;
        missionAnimDirector.Place.LocalPosition = home + new Vector3(aside, 0, 0);
    }

    /// <summary>
    /// Breaks a long title into two lines, after the particle that is nearest to its middle. The label itself would break it where the
    /// first line is full, which may be in the middle of a word.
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
