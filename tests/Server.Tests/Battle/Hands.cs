using VEM.Rules.Battle;

namespace VEM.Server.Tests;

/// <summary>Players who tap and choose in different ways.</summary>
static class Hands
{
    /// <summary>Attacks the first enemy, and never chooses a skill.</summary>
    public static PlayerInput Plain { get; } = new() { Command = Attack };

    /// <summary>Waits for a partner for a joint attack whenever this is possible.</summary>
    public static PlayerInput Waiting { get; } =
        Plain with
        {
            Command = request => _ = request.Unison() || request.Attack(request.Targets[0]),
        };

    public static PlayerInput Charging { get; } =
        Plain with
        {
            Command = request => _ = request.Charge() || request.Attack(request.Targets[0]),
        };

    /// <summary>
    /// Taps at the best moment, attacks the nearest enemy, joins unisons while that is safe, and heals only if the team is hurt.
    /// </summary>
    public static PlayerInput Careful { get; } =
        new()
        {
            Tap = Timing.PREFECT,
            Command = request =>
            {
                ZORBattleNote nearest = request.Targets.MinBy(enemy => enemy.GetArriveCount())!;
                bool isSafe = request.Leader.Team.NoteList.Any(ally =>
                    ally is { HasUnit: true, NoteCount: > 0 } && ally.GetArriveCount() < nearest.GetArriveCount()
                );
                _ = (isSafe && request.Unison()) || request.Attack(nearest);
            },
            PickSkill = offer =>
            {
                if (!offer.Note.UnitData.IsHealer || offer.Note.Team.HP < offer.Note.Team.MaxHP * 0.85)
                    _ = offer.SelectSkill(1) || offer.SelectSkill(0);
            },
        };

    /// <summary>Uses one of the two EX skills whenever this is possible.</summary>
    public static PlayerInput Using(int slot) => Plain with { PickSkill = offer => offer.SelectSkill(slot) };

    static void Attack(CommandRequest request) => request.Attack(request.Targets[0]);
}
