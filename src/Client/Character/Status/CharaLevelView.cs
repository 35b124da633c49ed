namespace VEM.Character;

/// <summary>A level or a love level, with the gauge of its experience.</summary>
[FromTemplate]
public sealed class CharaLevelView : Component
{
    /// <summary>The duration of the gauge's animation, which doesn't depend on the number of levels gained.</summary>
    const float RunSeconds = 0.5f;

    VEMTextLabel lvText = null!;
    VEMTextLabel maxLvText = null!;

    [FromTemplate(Optional = true)]
    LimitView? limitView;

    VEMTextLabel nextLvExpText = null!;
    Slider expGauge = null!;

    /// <summary>The second gauge, behind the first. It shows the experience that the chosen materials would add.</summary>
    Slider tempGauge = null!;

    SceneObject max = null!;

    public void UpdateView(GrowthModel growth)
    {
        bool isMax = growth.MaxLv > 0 && growth.Lv == growth.MaxLv;
        UpdateLevel(growth.Lv, growth.MaxLv);
        UpdateGage(growth.MaxExp, growth.CurrentExp);
        max.SetActive(isMax);
        if (!isMax)
            return;
        nextLvExpText.SetText("次のLVまで - -");
        Fill(expGauge, 1, 1);
    }

    /// <param name="limit">How often the level limit was raised.</param>
    public void UpdateLimitView(int limit) => limitView?.UpdateView(limit);

    /// <summary>
    /// Shows the level that the chosen materials would reach. The character's present experience stays visible in the gauge until a new
    /// level is reached.
    /// </summary>
    public void UpdatePreview(ExpStanding now, ExpStanding after)
    {
        UpdateView(new GrowthModel(after.Level, after.MaxLevel, after.TotalExp, after.CurrentExp, after.MaxExp));
        if (after.Level > now.Level)
            lvText.SetText($"<size=18>{now.Level}→</size><color={StatusChange.GainColor}>{after.Level}</color>");
        Fill(tempGauge, after.CurrentExp, after.MaxExp);
        if (after.Level < after.MaxLevel)
            Fill(expGauge, after.Level == now.Level ? now.CurrentExp : 0, after.MaxExp);
    }

    /// <summary>Animates the gauge from the present experience to the one with the chosen materials.</summary>
    public Task GageAnim(ExpPreview choice)
    {
        (ExpStanding now, ExpStanding after) = (choice.Now, choice.After);
        int[] widths = [now.MaxExp, .. choice.Reached.Select(level => level.NextLvExp)];
        tempGauge.Value = 0;
        int end = after.Level == after.MaxLevel ? 0 : after.CurrentExp;
        return GageAnim(after.Level - now.Level, now.CurrentExp, end, widths, now.Level, now.MaxLevel);
    }

    /// <summary>Animates the gauge through every gained level.</summary>
    /// <param name="current">The experience at the start, within the first level.</param>
    /// <param name="next">The experience at the end, within the last level; 0 leaves the gauge full.</param>
    /// <param name="maxLvs">The experience that each level needs, starting with the present one.</param>
    public async Task GageAnim(int upLevel, int current, int next, IReadOnlyList<int> maxLvs, int currentLv, int maxLv)
    {
        float seconds = RunSeconds / Math.Max(1, upLevel + (next > 0 ? 1 : 0));
        // Use the rest of a frame's time for the next level, so that many levels take no longer than a few.
        float passed = 0;
        max.SetActive(false);
        UpdateLevel(currentLv, maxLv);
        UpdateGage(maxLvs[0], current);
        for (int gained = 0; gained < upLevel; gained++)
        {
            await Run(maxLvs[gained], gained == 0 ? current : 0, maxLvs[gained]);
            UpdateLevel(currentLv + gained + 1, maxLv);
        }
        if (next > 0)
            await Run(maxLvs[^1], upLevel == 0 ? current : 0, next);

        async Task Run(int width, int from, int to)
        {
            for (; passed < seconds; passed += Clock.Delta)
            {
                UpdateGage(width, float.Lerp(from, to, passed / seconds));
                await Clock.NextFrame(Gone);
            }
            passed -= seconds;
            UpdateGage(width, to);
        }
    }

    void UpdateLevel(int lv, int maxLv)
    {
        lvText.SetText($"{lv}");
        maxLvText.SetText($"/{maxLv}");
    }

    void UpdateGage(int width, float current)
    {
        nextLvExpText.SetText($"次のLVまで {Math.Max(0, (int)(width - current))}");
        Fill(expGauge, current, width);
    }

    static void Fill(Slider gauge, float value, float width) => gauge.Value = width > 0 ? Math.Min(value / width, 1) : 0;
}
