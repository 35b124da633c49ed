using System.Globalization;

namespace VEM.Title;

// The download: its progress, a small character that runs along the gauge, and pages to read meanwhile.
public sealed partial class TitleView
{
    [FromTemplate]
    SceneObject downloadRoot = null!;

    [FromTemplate]
    Slider downLoadGauge = null!;

    [FromTemplate]
    VEMTextLabel countText = null!;

    [FromTemplate]
    SDCharacterView sdChara = null!;

    [FromTemplate]
    DownloadSubtutorialView subtutorialView = null!;

    [FromTemplate]
    SceneObject makingRoot = null!;

    [FromTemplate]
    Slider makingGauge = null!;

    string currentSdCharaPath = "";
    bool isRunning;

    /// <summary>The clicks on the arrows: -1 for the previous page, 1 for the next one.</summary>
    public Observable<int> OnClickArrow => subtutorialView.OnClickArrow;

    public void InitializeIndcater(int index, int count) => subtutorialView.InitializeIndicater(index, count);

    public void UpdateIndicater(int index) => subtutorialView.UpdateIndicater(index);

    public void UpdateSubtutorialActive(bool isActive) => subtutorialView.Object.SetActive(isActive);

    public void UpdateSubTutorial(Sprite? page) => subtutorialView.UpdateSprite(page);

    /// <summary>Shows the download instead of the title, or the title again.</summary>
    public void SetDownLoadEnable(bool isEnabled)
    {
        downloadRoot.SetActive(isEnabled);
        TitleRoot.SetActive(!isEnabled);
    }

    /// <summary>Shows how much of the game's content is already made, from 0 to 1.</summary>
    public void ShowMaking(float part)
    {
        makingRoot.SetActive(true);
        TitleRoot.SetActive(false);
        makingGauge.Value = part;
    }

    public void HideMaking()
    {
        makingRoot.SetActive(false);
        TitleRoot.SetActive(true);
    }

    /// <summary>Shows the small character, which starts to run with the first bytes.</summary>
    /// <param name="force">Whether to load the character again even if it is already shown.</param>
    public async Task InitializeDownLoad(string path, bool force)
    {
        if (!force && path == currentSdCharaPath)
            return;
        currentSdCharaPath = path;
        isRunning = false;
        await sdChara.UpdateChara(path, 1, isLoop: true);
        sdChara.UpdateCharaAnim(isRunning ? SDCharaAnimName.run : SDCharaAnimName.stand, isLoop: true);
    }

    public void UpdateGaugeMaxValue(float value)
    {
        downLoadGauge.Max = value;
        PlaceFigure();
    }

    public void UpdateGauge(float value)
    {
        if (value > downLoadGauge.Value && !isRunning)
        {
            isRunning = true;
            sdChara.UpdateCharaAnim(SDCharaAnimName.run, isLoop: true);
        }
        downLoadGauge.Value = value;
        PlaceFigure();
    }

    void PlaceFigure()
    {
        float part = downLoadGauge.Max > 0 ? downLoadGauge.Value / downLoadGauge.Max : 0;
        sdChara.Place.AnchorMin = sdChara.Place.AnchorMax = new Vector2(part, 1);
    }

    public void UpdateText(float current, float max, string unit) =>
        countText.SetText(string.Create(CultureInfo.InvariantCulture, $"{current}{unit}/{max}{unit}"));
}
