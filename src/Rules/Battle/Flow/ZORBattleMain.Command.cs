/*
 * Turns the notes that have arrived into one group and finds its command. `ActionCommand` lets the
 * sisters react, collects the arrivals again and then starts a rumble, asks the player or lets the
 * AI decide. Every chosen command goes through `SelectCommandAction`, which sets the next scene.
 * The two arrival lists are shared state: they are changed in place and must stay filled until the
 * group has acted.
 */
namespace VEM.Rules.Battle;

// Notes that have arrived form a group, which then gets its command.
public sealed partial class ZORBattleMain
{
    readonly List<ZORBattleNote> arrivedPlayers = [];
    readonly List<ZORBattleNote> arrivedEnemies = [];
    CommandRequest? request;

    /// <summary>The last attack command of either team.</summary>
    Command attack;

    /// <summary>The team whose turn it is. In a rumble, that is the winner.</summary>
    public TeamType AttackTeam { get; private set; }

    /// <summary>The notes that act in this turn.</summary>
    public IEnumerable<ZORBattleNote> Arrived => arrivedPlayers.Concat(arrivedEnemies);

    /// <summary>
    /// This is the live list, not a copy, so it is empty after `ClearArrivals`.
    /// </summary>
    List<ZORBattleNote> Acting => AttackTeam == TeamType.Player ? arrivedPlayers : arrivedEnemies;

    void ActionCommand()
    {
        Scene = MainScene.ActionCommand;
        CheckNoteStatus();
        TriggerSistersOnArrival();

        // A sister may have stunned or pushed back the notes that had arrived, or beaten a team.
        CollectArrivals();
        if (HasFallenBetweenActions)
            Scene = MainScene.Move;
        else if (arrivedPlayers.Count > 0 && arrivedEnemies.Count > 0)
        {
            // Waiting notes of both teams join the rumble, except paralysed ones.
            JoinWaiting(arrivedPlayers, Player, note => !note.IsParalysis);
            JoinWaiting(arrivedEnemies, Enemy, note => !note.IsParalysis);
            Scene = MainScene.Rumble;
        }
        else if (arrivedPlayers.Count > 0)
            CommandPlayer();
        else if (arrivedEnemies.Count > 0)
            Fight.Tutorial.Run(TutorialPhase.Battle_1_EnemyAttack, then: CommandEnemy);
        else
            Scene = MainScene.MoveStart;
    }

    void TriggerSistersOnArrival()
    {
        // At least one note must have arrived, since without players the first enemy is read
        // unchecked.
        if (arrivedPlayers.Count == 0)
            Fight.Sisters.Raise(SisterSkillTrigger.EnemyArriveAct, enemy: arrivedEnemies[0]);
        else if (arrivedEnemies.Count > 0)
            Fight.Sisters.Raise(SisterSkillTrigger.Rumble, arrivedPlayers[0], arrivedEnemies[0]);
        else
        {
            Fight.Sisters.AnswerArrival(arrivedPlayers);
            // The marks are set anew after the sisters' answer, which may have changed the notes.
            ResetMarks();
            ZORBattleUtility.CheckUnison(Player);
            ZORBattleUtility.CheckUnison(Enemy);
            ZORBattleUtility.CheckRumble(Player, Enemy);
        }
    }

    void CommandEnemy()
    {
        AttackTeam = TeamType.Enemy;
        // Unlike in a rumble, paralysed enemies that wait join too.
        JoinWaiting(arrivedEnemies, Enemy, _ => true);
        SelectCommandAction(Fight.Tutorial.Adjust(Lottery(arrivedEnemies)));
    }

    void CommandPlayer()
    {
        AttackTeam = TeamType.Player;
        JoinWaiting(arrivedPlayers, Player, note => !note.IsParalysis);
        Fight.Tutorial.ChooseLeader(arrivedPlayers);
        // One panicking member is enough to take the choice away from the player.
        if (Fight.IsAuto || arrivedPlayers.Exists(note => note.IsPanic))
        {
            SelectCommandAction(Fight.Tutorial.Adjust(Lottery(arrivedPlayers)));
            return;
        }
        arrivedPlayers.ForEach(note => note.Say(arrivedPlayers.Count > 1 ? BattleVoice.ReadyTogether : ReadyVoice()));
        Scene = MainScene.ActionCommandWait;
        // The request gets its own copy of the group, because `arrivedPlayers` is cleared and
        // refilled later. The scene is set beforehand, so that an immediate answer can still
        // change it.
        request = new CommandRequest(Fight, [.. arrivedPlayers], SelectCommandAction);
        Stage.SelectCommand(request);
        Fight.Tutorial.RunCommandPhases();
    }

    /// <summary>
    /// The cast avoids an integer division, which would give 0 below full HP. 100 of 1000 HP is
    /// danger, 200 is already hurt, and 500 is normal.
    /// </summary>
    BattleVoice ReadyVoice() =>
        ((float)Player.HP / Player.MaxHP) switch
        {
            < 0.2f => BattleVoice.ReadyInDanger,
            < 0.5f => BattleVoice.ReadyHurt,
            _ => BattleVoice.Ready,
        };

    /// <summary>If auto battle is switched on while the player is choosing, the AI answers, with the player's leader and limits.</summary>
    void ActionCommandWait()
    {
        // `IsOpen` keeps the AI from answering a request that is no longer open, as `request` is
        // not reset here.
        if (Fight.IsAuto && request is { IsOpen: true })
            request.Answer(Fight.AI.Lottery(request.Notes, request.Leader, request.CanCharge, request.CanUnison));
    }

    /// <summary>
    /// A group must attack if its team has a waiting unit or a member has charged. It can't wait for a unison if the whole
    /// team has arrived.
    /// </summary>
    Command Lottery(List<ZORBattleNote> group)
    {
        var side = group[0].Team.Units;
        // For example, if two of three units have arrived and nobody waits or has charged, both
        // charge and unison are allowed. If all three have arrived, only the charge remains.
        bool isFree = !side.Exists(note => note.IsWait) && !group.Exists(note => note.IsCharge);
        return Fight.AI.Lottery(group, group[0], canCharge: isFree, canUnison: isFree && group.Count < side.Count);
    }

    void SelectCommandAction(Command command)
    {
        switch (command.Kind)
        {
            case CommandKind.Attack:
                // Stored because `Attack` reads the leader and target only when its scene runs.
                attack = command;
                Scene = MainScene.Attack;
                break;
            case CommandKind.Unison:
                // The notes must be marked before the lists are cleared, or there would be nobody
                // left to mark.
                Acting.ForEach(note => note.SetUnison());
                ClearArrivals();
                Scene = MainScene.UnisonWait;
                break;
            case CommandKind.Charge:
                Charge();
                break;
        }
    }

    void Charge()
    {
        // Calculated once for the whole group before any note is changed, so that all members get
        // the same wait.
        int wait = ZORBattleNote.GetChargeWt(Acting);
        Acting.ForEach(note => note.SetCharge(wait));
        if (AttackTeam == TeamType.Player)
        {
            Fight.Attack.CheckChargeSister();
            Statistics.charge_count++;
        }
        ClearArrivals();
        Scene = MainScene.ChargeWait;
        Pause(BreathSeconds, GoTo(MainScene.MoveStart));
    }

    static void JoinWaiting(List<ZORBattleNote> group, ZORBattleTeam team, Func<ZORBattleNote, bool> canJoin)
    {
        group.AddRange(team.Units.Where(note => note.IsWait && canJoin(note)));
        // Sorted by rising lane, so `group[0]`, which `Lottery` passes on as leader, is the lowest
        // lane unless the tutorial steps in.
        group.Sort((left, right) => left.LaneId - right.LaneId);
    }

    void CollectArrivals()
    {
        // Starts from empty lists, so it can be called again within a turn without listing a note
        // twice.
        ClearArrivals();
        Collect(Player, arrivedPlayers);
        Collect(Enemy, arrivedEnemies);

        static void Collect(ZORBattleTeam team, List<ZORBattleNote> arrived)
        {
            foreach (var note in team.Units)
                if (note.IsArrive)
                    arrived.Add(note);
        }
    }

    void ClearArrivals()
    {
        arrivedPlayers.Clear();
        arrivedEnemies.Clear();
    }
}
