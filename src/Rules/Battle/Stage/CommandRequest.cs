namespace VEM.Rules.Battle;

/// <summary>
/// The player's notes have arrived and wait for a command. The first valid command is executed. Later calls return false.
/// </summary>
public sealed class CommandRequest
{
    readonly Fight fight;
    readonly Action<Command> onAnswer;
    bool isAnswered;

    internal CommandRequest(Fight fight, IReadOnlyList<ZORBattleNote> notes, Action<Command> onAnswer)
    {
        this.fight = fight;
        this.onAnswer = onAnswer;
        Notes = notes;
        Leader = notes[0];

        // In a tutorial the script decides which buttons work, and a charged group may be told to charge again.
        bool isFree = fight.Tutorial.IsPlaying || !notes.Any(note => note.IsCharge || note.IsWait);
        CanCharge = isFree && !Leader.Effects.Has(SkillType.ChargeSealed);
        CanUnison = isFree && !Leader.Effects.Has(SkillType.UnisonSealed) && notes.Count < fight.Player.Units.Count;
        var visible = fight.Enemy.VisibleUnits();
        var taunting = visible.FindAll(note => note.Effects.Has(SkillType.Provocation));
        Targets = taunting.Count > 0 ? taunting : visible;
    }

    /// <summary>In the order of their lanes.</summary>
    public IReadOnlyList<ZORBattleNote> Notes { get; }

    /// <summary>The enemies that can be attacked. There is always at least one.</summary>
    public IReadOnlyList<ZORBattleNote> Targets { get; }
    public bool CanCharge { get; }
    public bool CanUnison { get; }
    public bool IsOpen => !fight.IsOver && !isAnswered;

    /// <summary>The leader of an attack, also if auto battle takes over: the first note, until the player chooses another.</summary>
    public ZORBattleNote Leader
    {
        get;
        set => field = Notes.Contains(value) ? value : throw new ArgumentException("The leader must have arrived.");
    }

    public bool Attack(ZORBattleNote target) => Targets.Contains(target) && Answer(new Command(CommandKind.Attack, Leader, target));

    public bool Unison() => CanUnison && Answer(new Command(CommandKind.Unison, Leader));

    public bool Charge() => CanCharge && Answer(new Command(CommandKind.Charge, Leader));

    internal bool Answer(Command command)
    {
        if (!IsOpen)
            return false;
        isAnswered = true;
        onAnswer(command);
        return true;
    }
}
