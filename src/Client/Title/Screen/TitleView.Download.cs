using System.Globalization;

namespace VEM.Title;

// The download: how far it is, a small figure that runs along with it, and pages to read meanwhile.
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

    /// <summary>-1 for the page before, 1 for the next.</summary>
    public Observable<int> OnClickArrow => subtutorialView.OnClickArrow;

    public void InitializeIndcater(int index, int count) => subtutorialView.InitializeIndicater(index, count);

    public void UpdateIndicater(int index) => subtutorialView.UpdateIndicater(index);

    public void UpdateSubtutorialActive(bool isActive) => subtutorialView.Object.SetActive(isActive);

    public void UpdateSubTutorial(Sprite? page) => subtutorialView.UpdateSprite(page);

    /// <summary>Shows the download in the place of the title, or the title again.</summary>
    public void SetDownLoadEnable(bool isEnabled)
    {
        downloadRoot.SetActive(isEnabled);
        TitleRoot.SetActive(!isEnabled);
    }

    /// <summary>Shows how much of the game's content is made, from 0 to 1.</summary>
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

    /// <summary>Shows the small figure, which waits for the first bytes.</summary>
    /// <param name="force">Loads it anew though it is there already.</param>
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
