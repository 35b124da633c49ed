using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// Lets the player choose a command when units reach the action line: attack, unison or charge, and for an attack its leader and its
/// target. Pointing at an option selects it and shows a preview. A tap on the selected option confirms it.
/// </summary>
[FromTemplate]
public sealed partial class ZORBattleCommandSelect : BattleView
{
    const int AttackVoice = 9;
    const int ChargeVoice = 10;
    const int UnisonVoice = 11;
    const int LeaderVoice = 19;

    public enum CommandType
    {
        Command,
        Leader,
        Target,
    }

    FadingPanel group = null!;

    /// <summary>The panels, indexed by <see cref="CommandType"/>.</summary>
    FadingPanel[] steps = [];

    FadingPanel portraits = null!;
    CommandButton attackButton = null!;
    CommandButton unisonButton = null!;
    CommandButton chargeButton = null!;
    ZORBattleLeaderPlayerView playerView = null!;
    public ZORBattleLeaderParameter leaderParameter = null!;

    CommandRequest? request;

    /// <summary>
    /// Begins when the player changes to another panel. Otherwise, a double tap on the attack button would also press the back button that
    /// appears there, and a double tap on a leader would also attack an enemy.
    /// </summary>
    readonly EarlyTapGuard change = new();

    /// <summary>Keeps steady taps on the attack button from pressing the back button that appears there.</summary>
    readonly EarlyTapGuard attack = new();

    /// <summary>The commands that a lesson allows; null if there is no lesson.</summary>
    CommandKind[]? allowed;

    /// <summary>The visible panel; null if no command is requested.</summary>
    public CommandType? Step { get; private set; }

    /// <summary>Whether the player can look at other panels and go back. Only lessons prevent it.</summary>
    public bool IsFree => allowed is null;

    /// <summary>
    /// The leader for whose attack the enemies are marked as weak or resistant. Null if there are no such marks, or if the target panel
    /// shows them itself.
    /// </summary>
    public ZORBattleNote? PreviewedLeader => Step is CommandType.Command or CommandType.Leader ? request!.Leader : null;

    ZORBattleTimeLine Lanes => Screen.timeLine;

    protected internal override Task Prepare()
    {
        Listen(attackButton, PreviewAttack, Attack);
        Listen(unisonButton, Lanes.PreviewUnison, Unison);
        Listen(chargeButton, () => Lanes.PreviewCharge(request!.Notes), Charge);
        ListenToChoices();
        return Task.CompletedTask;
    }

    void Listen(CommandButton command, Action preview, Action choose)
    {
        OnTap(CommandType.Command, command.button, choose);
        During(CommandType.Command, command.button.OnEnter, () =>
        {
            BattleSe.Play(BattleSe.Select);
            command.SetHighlight(true);
            preview();
        });
        During(CommandType.Command, command.button.OnExit, () =>
        {
            command.SetHighlight(false);
            Lanes.HidePreviews();
        });
    }

    void During<T>(CommandType step, Observable<T> events, Action act) =>
        events.Where(_ => Step == step && request is { IsOpen: true }).Subscribe(_ => act());

    /// <summary>Leaves out the second half of a double tap that has changed the panel.</summary>
    void OnTap(CommandType step, ButtonWrapper button, Action act) => During(step, button.OnClick.Where(_ => !change.IsForBefore), act);

    public void SetCommandSelect(CommandRequest arrival)
    {
        request = arrival;
        group.Shown = true;
        ShowLeader(isTurning: false);
        ShowButtons();
        GoTo(CommandType.Command);
        if (arrival.Notes.Any(note => note.CanAnySkill()))
            BattleSe.Play(SoundData.BattleSe.ExSkillOk);
    }

    /// <summary>Allows only these commands from now on, and removes the back buttons. Used by lessons.</summary>
    public void Allow(params CommandKind[] commands)
    {
        allowed = commands;
        if (request is not null)
            ShowButtons();
    }

    void ShowButtons()
    {
        SkillEffectList effects = request!.Leader.Effects;
        bool canUnison = request.CanUnison && IsAllowed(CommandKind.Unison);
        bool canCharge = request.CanCharge && IsAllowed(CommandKind.Charge);
        // If the command that the lesson asks for isn't possible, offer the attack, so that the battle goes on.
        attackButton.Show(IsAllowed(CommandKind.Attack) || (allowed is [_, ..] && !canUnison && !canCharge));
        unisonButton.Show(canUnison, effects.Has(SkillType.UnisonSealed));
        chargeButton.Show(canCharge, effects.Has(SkillType.ChargeSealed));
        foreach (ButtonWrapper back in backButtons)
            back.Object.SetActive(IsFree);

        bool IsAllowed(CommandKind command) => allowed?.Contains(command) ?? true;
    }

    void ShowLeader(bool isTurning)
    {
        leaderParameter.Initialize(request!.Leader);
        playerView.Show(request.Notes, request.Leader, isTurning);
    }

    void GoTo(CommandType step)
    {
        if (Step is not null)
            change.Begin();
        Step = step;
        foreach ((int index, FadingPanel panel) in steps.Index())
            panel.Shown = index == (int)step;
        portraits.Shown = step != CommandType.Target;
        attackButton.SetHighlight(false);
        Lanes.HidePreviews();
        Screen.enemyView.StandAside();
    }

    void PreviewAttack()
    {
        if (request!.Notes.Count == 1)
            Lanes.PreviewAttack(request.Notes, request.Leader);
    }

    void Attack()
    {
        BattleSe.Play(BattleSe.Decide);
        BattleSounds.Say(request!.Leader, AttackVoice);
        if (request.Notes.Count > 1)
            SetLeaderSelect();
        else
            SetTargetSelect();
        attack.Begin();
    }

    void Unison()
    {
        BattleSe.Play(BattleSe.Decide);
        BattleSounds.Say(request!.Leader, UnisonVoice);
        request.Unison();
    }

    void Charge()
    {
        BattleSe.Play(SoundData.BattleSe.Charge);
        BattleSounds.Say(request!.Leader, ChargeVoice);
        request.Charge();
    }

    /// <summary>
    /// Closes the panels as soon as the request has been answered: by the player, by auto battle, or by the end of the fight.
    /// </summary>
    protected override void Update()
    {
        if (request is not { IsOpen: false })
            return;
        request = null;
        Step = null;
        group.Shown = false;
        Lanes.HidePreviews();
    }
}
