namespace VEM.Equipment;

// Shows the level and its experience: the present ones, a preview, and an animation after the piece was strengthened.
partial class EquipStatusView
{
    /// <summary>The duration of the gauge's animation, which doesn't depend on the number of levels gained.</summary>
    const float RunSeconds = 0.5f;

    EquipRiseTextView equipLevel = null!;
    VEMTextLabel equipNextExp = null!;
    Slider equipExpGauge = null!;

    /// <summary>The second gauge, behind the first. It shows the experience that the piece would have with the chosen materials.</summary>
    Slider equipNextExpGauge = null!;

    SceneObject MaxText = null!;
    CustomEventView GageSkipPanel = null!;

    public SKColor GaugeDefColor { get; set; } = new(64, 240, 105);
    public SKColor GaugeMaxColor { get; set; } = new(238, 240, 64);

    /// <summary>
    /// Whether to end <see cref="GageAnim"/> early. The caller of the animation must reset this, and show the result itself.
    /// </summary>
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

    /// <summary>Shows the experience that the piece would have with the chosen materials.</summary>
    /// <param name="isLevelUp">Whether the preview shows a higher level, in which the piece has no experience yet.</param>
    public void UpdateGauge_UseItem(float value, float currentValue, float maxValue, bool isLevelUp)
    {
        // Set the maximum first, because a gauge limits its value to it.
        equipExpGauge.Max = equipNextExpGauge.Max = maxValue;
        equipExpGauge.Value = isLevelUp ? 0 : currentValue;
        equipNextExpGauge.Value = value;
    }

    /// <summary>Animates the gauge through all levels that the piece has gained.</summary>
    /// <param name="current">The experience at the start, within the first level.</param>
    /// <param name="next">The experience at the end, within the last level; 0 at the level limit.</param>
    /// <param name="maxLvs">The experience that each level needs, from the first to the last one.</param>
    public async Task GageAnim(int upLevel, int current, int next, IReadOnlyList<int> maxLvs, int currentLv, int maxLv)
    {
        UpdateActiveMax(isMax: false);
        UpdateLevel(currentLv, maxLv, current, maxLvs[0]);
        int stretches = next > 0 ? upLevel + 1 : upLevel;
        for (float done = 0; done < stretches && !IsGageSkip; await Clock.NextFrame(Gone))
        {
            // If the game's clock stands still, jump to the end: the animation would never reach it.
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
