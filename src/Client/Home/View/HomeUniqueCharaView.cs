namespace VEM.Home;

/// <summary>The character who gives the player the activity reports, with the window for her lines.</summary>
[FromTemplate]
public sealed class HomeUniqueCharaView : HomeCharaView
{
    ButtonWrapper reportBtn = null!;
    SceneObject reportSerifWindow = null!;
    VEMTextLabel charaNameText = null!;
    VEMTextLabel bodyText = null!;

    public Observable<Unit> OnClickReportBtn => reportBtn.OnClick;

    public override void Initialize()
    {
        base.Initialize();
        UpdateReportSerifNameText("ヴィーナス");
        UpdateReportSerifBodyText("今回の活動報告書よ！");
        UpdateActiveSerifWindow(false);
    }

    public void UpdateReportSerifNameText(string text) => charaNameText.SetText(text);

    public void UpdateReportSerifBodyText(string text) => bodyText.SetText(text);

    public void UpdateActiveSerifWindow(bool active) => reportSerifWindow.SetActive(active);

    public void UpdateActiveReportBtn(bool active) => reportBtn.Object.SetActive(active);

    /// <summary>Shows one of three lines, counted from 1, in the character's window.</summary>
    public void UpdateReportSerif(int serifNo)
    {
        string? line = serifNo switch
        {
            1 => "この素晴らしい成果をごらんなさい♪",
            2 => "ふふっ、なかなかのものでしょ？",
            3 => "大漁、大漁～♪",
            _ => null,
        };
        if (line is not null)
            UpdateReportSerifBodyText(line);
    }
}
