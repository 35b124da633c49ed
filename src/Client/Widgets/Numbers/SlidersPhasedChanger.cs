namespace VEM.Widgets;

/// <summary>
/// Shows one value on several sliders, each of which covers a part of the range. Unless the template sets where the parts end, they are
/// equally long.
/// </summary>
public sealed class SlidersPhasedChanger : Component
{
    /// <summary>The part of the range that a slider covers.</summary>
    public sealed record SliderPhase(Slider? Slider = null, float MinValue = 0, float MaxValue = 0);

    readonly List<SliderPhase> phaseList = [];
    float minValue;
    float maxValue = 1;
    float value;

    [FromTemplate(Optional = true)]
    Slider[] sliders = [];

    /// <summary>The values at which the sliders' parts end.</summary>
    [FromTemplate(Optional = true)]
    float[] ends = [];

    public float MinValue
    {
        get => minValue;
        set
        {
            minValue = value;
            UpdateVisuals();
        }
    }

    public float MaxValue
    {
        get => maxValue;
        set
        {
            maxValue = value;
            UpdateVisuals();
        }
    }

    public float Value
    {
        get => value;
        set
        {
            this.value = value;
            Show();
        }
    }

    public int PhaseCount => phaseList.Count;

    protected override void Awake()
    {
        float from = minValue;
        for (int i = 0; i < sliders.Length; i++)
        {
            float to = i < ends.Length ? ends[i] : minValue + (maxValue - minValue) * (i + 1) / sliders.Length;
            phaseList.Add(new SliderPhase(sliders[i], from, to));
            from = to;
        }
        UpdateVisuals();
    }

    public bool TryGetSliderPhase(int phaseIndex, out SliderPhase sliderPhase)
    {
        bool isThere = phaseIndex >= 0 && phaseIndex < phaseList.Count;
        sliderPhase = isThere ? phaseList[phaseIndex] : new SliderPhase();
        return isThere;
    }

    /// <summary>
    /// Replaces the part of the range that a slider covers. All sliders are then empty until a value is set. Returns false if there is no
    /// such part.
    /// </summary>
    public bool TryChangeSliderPhase(int phaseIndex, SliderPhase sliderPhase)
    {
        if (phaseIndex < 0 || phaseIndex >= phaseList.Count)
            return false;
        phaseList[phaseIndex] = sliderPhase;
        ClampPhases();
        InitializeSliders();
        return true;
    }

    void UpdateVisuals()
    {
        ClampPhases();
        InitializeSliders();
        Show();
    }

    /// <summary>Keeps the parts within the range and in ascending order.</summary>
    void ClampPhases()
    {
        minValue = Math.Min(minValue, maxValue);
        float low = minValue;
        for (int i = 0; i < phaseList.Count; i++)
        {
            SliderPhase phase = phaseList[i];
            float to = Math.Clamp(phase.MaxValue, low, maxValue);
            float from = Math.Clamp(phase.MinValue, low, to);
            phaseList[i] = phase with { MinValue = from, MaxValue = to };
            low = to;
        }
    }

    void InitializeSliders()
    {
        foreach (SliderPhase phase in phaseList)
        {
            if (phase.Slider is { } slider)
            {
                slider.Min = phase.MinValue;
                slider.Max = phase.MaxValue;
                slider.Value = 0;
            }
        }
    }

    void Show()
    {
        foreach (SliderPhase phase in phaseList)
        {
            if (phase.Slider is { } slider)
                slider.Value = value;
        }
    }
}
