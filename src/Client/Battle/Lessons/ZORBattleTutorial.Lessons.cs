using VEM.Rules.Battle;
using static VEM.Battle.ZORBattleCommandSelect;
using static VEM.Rules.Battle.TutorialPhase;

namespace VEM.Battle;

// The lessons in their order.
public sealed partial class ZORBattleTutorial
{
    const int AtActionLine = 0;
    const int AtExGauge = 1;
    const int AtExSkill = 2;

    /// <summary>The number of the tutorial message that has no text.</summary>
    const int EmptyMessage = 27;

    /// <summary>The size at which the ring stops while the guide explains it.</summary>
    const float RingStopsAt = 3;

    ZORBattleCommandSelect Commands => Screen.commandSelect;

    Task Lesson() =>
        Phase switch
        {
            Battle_1_AttackBtn => TeachAttack(),
            Battle_1_EnemySelect => Choose(CommandType.Target, cursor: 12),
            Battle_1_KnockBack => TeachKnockBack(),
            Battle_1_EnemyAttack => TeachDefence(),
            Battle_1_ExAttack => TeachExGauge(),
            Battle_1_ExEnemySelect => Choose(CommandType.Target, cursor: 18),
            Battle_1_EXSkillSelect => AnnounceExSkill(),
            Battle_1_EXSkillPush => TeachExSkill(),

            Battle_2_Qte => AnnounceTap(),
            Battle_2_QteTouch => TeachTap(),
            Battle_2_QteResult => TeachHeadStart(),
            Battle_2_Charge_1 => TeachCharge(),
            Battle_2_Charge_2 or Battle_2_Charge_3 => Command(CommandKind.Charge, cursor: 25, EmptyMessage),
            Battle_2_ExAttack => TeachChargedAttack(),

            Battle_3_Rumble => TeachRumble(),
            Battle_3_Stan1 => TeachStun(),
            Battle_3_Stan2 => Command(CommandKind.Unison, cursor: 35),
            Battle_3_UnisonAttack => Command(CommandKind.Attack, cursor: 36),
            Battle_3_UnisonLeader => Choose(CommandType.Leader, cursor: 37),
            Battle_3_UnisonEnemy => Choose(CommandType.Target, cursor: 38),
            _ => Task.CompletedTask,
        };

    /// <summary>
    /// Waits until the player can give a command, and then until this command has been given. The other commands are disabled.
    /// </summary>
    async Task Command(CommandKind command, int cursor, int? message = null)
    {
        await Until(() => Commands.Step == CommandType.Command);
        Commands.Allow(command);
        await Prompt(cursor, message, () => Commands.Step != CommandType.Command);
    }

    /// <summary>Waits until the player has chosen something on this panel. Attacking stays the only possible command.</summary>
    Task Choose(CommandType panel, int cursor)
    {
        Commands.Allow(CommandKind.Attack);
        return Prompt(cursor, message: null, () => Commands.Step != panel);
    }

    Task TeachAttack()
    {
        Guide.ShowBattleCursor(AtActionLine, show: true);
        return Command(CommandKind.Attack, cursor: 11);
    }

    async Task TeachKnockBack()
    {
        ZORBattleNote[] attackers = [.. Screen.Main.Arrived];
        Screen.panels.ShowLanes();
        Screen.timeLine.PreviewAttack(attackers, attackers[0]);
        await Tell(13, 14);
        Screen.timeLine.HidePreviews();
        Commands.Allow(CommandKind.Attack);
    }

    Task TeachDefence()
    {
        Commands.Allow(CommandKind.Attack);
        return Tell(15);
    }

    async Task TeachExGauge()
    {
        foreach ((int cursor, int message) in ((int, int)[])[(AtExGauge, 16), (AtExSkill, 17)])
        {
            Guide.ShowBattleCursor(cursor, show: true);
            await Tell(message);
            Guide.ShowBattleCursor(cursor, show: false);
        }
        await Command(CommandKind.Attack, cursor: 17, EmptyMessage);
    }

    /// <summary>Waits for the first attack that can be followed by an EX skill.</summary>
    async Task AnnounceExSkill()
    {
        Commands.Allow(CommandKind.Attack);
        await Until(() => Screen.skillSelect.HasChoice);
        HoldAttack(isHeld: true);
        await Tell(19, 20);
    }

    void HoldAttack(bool isHeld)
    {
        Screen.attackView.SetTutorialWait(isHeld);
        Screen.skillSelect.IsHeld = isHeld;
    }

    async Task TeachExSkill()
    {
        Commands.Allow(CommandKind.Attack);
        await Tell(39);
        await Prompt(cursor: 40, message: null, () => !Screen.skillSelect.HasChoice);
        HoldAttack(isHeld: false);
    }

    Task AnnounceTap()
    {
        Screen.battleQTE.HoldsAt = RingStopsAt;
        return Tell(21, 22);
    }

    async Task TeachTap()
    {
        ZORBattleQTE tap = Screen.battleQTE;
        tap.HoldsAt = 1;
        await Until(() => tap.RingScale == 1);
        await Prompt(cursor: 23, message: null, () => !tap.IsMoving);
    }

    async Task TeachHeadStart()
    {
        foreach (ZORBattleNote note in Fight.Player.Units)
            Screen.timeLine.LaneOf(note).ShowHeadStart(TimingTap.RocketStartOffset(Timing.PREFECT));
        await Tell(24);
        Screen.timeLine.HidePreviews();
    }

    async Task TeachCharge()
    {
        await Tell(25);
        await Command(CommandKind.Charge, cursor: 25, message: 26);
    }

    async Task TeachChargedAttack()
    {
        await Tell(29, 30, 31);
        Commands.Allow(CommandKind.Attack);
    }

    async Task TeachRumble()
    {
        bool isHeld = false;
        Screen.rumbleView.HoldNextRumble(onHeld: () => isHeld = true);
        await Until(() => isHeld);
        await Tell(32, 33);
        Screen.rumbleView.SetRumbleResume();
    }

    async Task TeachStun()
    {
        await Until(() => Screen.Main.Scene is MainScene.MoveStart or MainScene.Move or MainScene.ActionCommandWait);
        await Guide.ShowCursor(41);
        using IDisposable still = Screen.Config.Force(0, Gone);
        await Tell(41, 34);
    }
}
