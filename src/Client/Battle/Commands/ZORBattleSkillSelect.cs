using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The skill picker after a normal attack. While the player has a choice, time runs at normal speed.</summary>
[FromTemplate]
public sealed class ZORBattleSkillSelect : BattleView
{
    const float OpensAfter = 0.8f;
    const float OpenSeconds = 1;
    const float ChosenSeconds = 1;

    /// <summary>Auto battle picks a skill after this fraction of the time for choosing.</summary>
    const float AutoDelay = 0.35f;

    FadingPanel window = null!;
    SceneObject timer = null!;
    Image timerGauge = null!;

    /// <summary>The two skills. Each has the clip "Chosen".</summary>
    TimelinePlayer[] skillRoot = [];

    ButtonWrapper[] plates = [];
    ExSkillButton[] skills = [];
    Label[] captions = [];
    Label[] skillName = [];
    SceneObject[] usable = [];

    SkillOffer? offer;
    IDisposable? normalSpeed;
    float left;
    bool hasChosen;

    /// <summary>Whether the picker is open and at least one skill can be picked.</summary>
    public bool HasChoice => IsOpen && (offer!.CanSelect(0) || offer.CanSelect(1));

    /// <summary>Whether the timer is stopped. Used by lessons.</summary>
    public bool IsHeld { get; set; }

    bool IsOpen => window.Shown && !hasChosen;

    protected internal override Task Prepare()
    {
        for (int i = 0; i < skills.Length; i++)
        {
            int slot = i;
            plates[slot].OnClick.Merge(skills[slot].button.OnClick).Subscribe(_ => SelectSkill(slot));
        }
        return Task.CompletedTask;
    }

    public void StartSkillSelect(SkillOffer chance)
    {
        OnEnd();
        (offer, hasChosen) = (chance, false);
        After(OpensAfter, () =>
        {
            if (offer == chance && Screen.Lesson != TutorialBattle.DemoBattle)
                ActiveObject(chance);
        });
    }

    void ActiveObject(SkillOffer chance)
    {
        (window.Shown, left) = (true, OpenSeconds);
        timer.SetActive(true);
        skillRoot[0].Place.AnchoredPosition = skillRoot[1].Place.AnchoredPosition * new Vector2(chance.Note.IsUnlocked(1) ? -1 : 0, 1);
        for (int slot = 0; slot < skills.Length; slot++)
        {
            skillRoot[slot].Stop();
            skillRoot[slot].Object.SetActive(chance.Note.IsUnlocked(slot));
            skills[slot].Show(chance.Note, slot, chance.CanSelect(slot));
            BattleStartSkillDatumEntity? skill = chance.Note.IsUnlocked(slot) ? chance.Note.GetSkill(slot) : null;
            // A skill with an id belongs to an awakening.
            captions[slot].Text = $"{(skill?.skill_id > 0 ? "覚醒" : "EX")}スキル {slot + 1}";
            skillName[slot].Text = skill?.skill_name ?? "";
            skillName[slot].Alpha = chance.CanSelect(slot) ? 1 : 0.45f;
            usable[slot].SetActive(chance.CanSelect(slot));
        }
        if (!Fight.IsAuto && HasChoice)
            normalSpeed = Screen.Config.Force(1, Gone);
    }

    /// <summary>Picks the skill whose button was pressed. If that one can't be used, the first skill is tried instead.</summary>
    void SelectSkill(int pressed)
    {
        if (!IsOpen || offer is null)
            return;
        int slot = offer.CanSelect(pressed) ? pressed : 0;
        if (offer.SelectSkill(slot))
            ShowChoice(slot);
    }

    void ShowChoice(int slot)
    {
        (hasChosen, left) = (true, ChosenSeconds);
        normalSpeed?.Dispose();
        BattleSe.Play(BattleSe.Decide);
        timer.SetActive(false);
        skillRoot[1 - slot].Object.SetActive(false);
        skillRoot[slot].Play("Chosen");
    }

    void OnEnd()
    {
        (offer, window.Shown) = (null, false);
        normalSpeed?.Dispose();
    }

    protected override void Update()
    {
        if (offer is null)
            return;
        left -= IsHeld ? 0 : Clock.Delta;
        if (!offer.IsOpen || !Screen.IsFighting || (window.Shown && left <= 0))
            OnEnd();
        else if (IsOpen)
        {
            timerGauge.FillAmount = left / OpenSeconds;
            // Pick the skill now, and not when the offer closes: auto battle could be switched off before.
            if (Fight.IsAuto && timerGauge.FillAmount < 1 - AutoDelay && offer.Note.SelectSkillID is { } slot && offer.SelectSkill(slot))
                ShowChoice(slot);
        }
    }
}
