namespace VEM.Equipment;

// The level and its experience: as they are, as a preview, and running up after a strengthening.
partial class EquipStatusView
{
    /// <summary>How long the gauge runs, however many levels it crosses.</summary>
    const float RunSeconds = 0.5f;

    EquipRiseTextView equipLevel = null!;
    VEMTextLabel equipNextExp = null!;
    Slider equipExpGauge = null!;

    /// <summary>Lies behind the other one and shows where the experience would reach.</summary>
    Slider equipNextExpGauge = null!;

    SceneObject MaxText = null!;
    CustomEventView GageSkipPanel = null!;

    public SKColor GaugeDefColor { get; set; } = new(64, 240, 105);
    public SKColor GaugeMaxColor { get; set; } = new(238, 240, 64);

    /// <summary>Set, it stops <see cref="GageAnim"/> where it is; whoever set it shows the result and clears it.</summary>
    public bool IsGageSkip { get; set; }

    public Observable<CustomEventData> OnClikSkipPanel => GageSkipPanel.OnClick;

    public void SetActiveGageSkipPanel(bool isActive) => GageSkipPanel.Object.SetActive(isActive);

    public void UpdateLevel(int lv, int maxLv, int exp, int maxExp)
    {
        equipLevel.SetText(lv, maxLv);
        UpdateGauge(exp, maxExp);
    }

    public void UpdateLvText(int lv, int maxLv, bool isRise, bool isMaxRise) => equipLevel.SetText(lv, maxLv, isRise, isMaxRise);

    public void UpdateNextLvExpText(int nextLvExp, bool isMax) => equipNextExp.SetText(isMax ? "--" : $"{nextLvExp}");

    public void UpdateActiveMax(bool isMax)
    {
        MaxText.SetActive(isMax);
        equipExpGauge.Fill!.Get<Image>()!.Color = isMax ? GaugeMaxColor : GaugeDefColor;
        if (isMax)
            UpdateGauge(1, 1);
    }

    public void UpdateGauge(float value, float maxValue) => UpdateGauge_UseItem(0, value, maxValue, isLevelUp: false);

    /// <summary>Shows where the chosen materials would bring the experience.</summary>
    /// <param name="isLevelUp">The preview lies in a later level, in which the piece has no experience yet.</param>
    public void UpdateGauge_UseItem(float value, float currentValue, float maxValue, bool isLevelUp)
    {
        // The maximum first: a gauge cuts its value to it.
        equipExpGauge.Max = equipNextExpGauge.Max = maxValue;
        equipExpGauge.Value = isLevelUp ? 0 : currentValue;
        equipNextExpGauge.Value = value;
    }

    /// <summary>Runs the gauge through the levels that a strengthening has brought.</summary>
    /// <param name="current">The experience within the level before.</param>
    /// <param name="next">The experience within the level reached; 0 at the cap.</param>
    /// <param name="maxLvs">What each level takes, from the one before to the one reached.</param>
    public async Task GageAnim(int upLevel, int current, int next, IReadOnlyList<int> maxLvs, int currentLv, int maxLv)
    {
        UpdateActiveMax(isMax: false);
        UpdateLevel(currentLv, maxLv, current, maxLvs[0]);
        int stretches = next > 0 ? upLevel + 1 : upLevel;
        for (float done = 0; done < stretches && !IsGageSkip; await Clock.NextFrame(Gone))
        {
            // A clock that stands still would never get there.
            done = Clock.Delta > 0 ? Math.Min(stretches, done + stretches * Clock.Delta / RunSeconds) : stretches;
            int stretch = Math.Min((int)done, stretches - 1);
            int gained = Math.Min((int)done, upLevel);
            int max = maxLvs[Math.Min(stretch, maxLvs.Count - 1)];
            UpdateAnimGauge(max, float.Lerp(stretch == 0 ? current : 0, stretch < upLevel ? max : next, done - stretch));
            equipLevel.SetText(currentLv + gained, maxLv, isRise: gained > 0);
        }
    }

    void UpdateAnimGauge(int max, float current)
    {
        UpdateNextLvExpText((int)(max - current), isMax: false);
        UpdateGauge(current, max);
    }
}
