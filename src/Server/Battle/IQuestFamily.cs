using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Stages of one kind, such as the main quest or a tower: it says what their battles cost and what they bring.</summary>
public interface IQuestFamily : IFeature
{
    /// <summary>Stage ids are unique over all families.</summary>
    bool Has(int stage);

    /// <summary>Lets the player in, and takes what is the family's own, such as one of the day's tries.</summary>
    /// <returns>What the battle costs in stamina and items; it is paid for the family, unless the battle is for practice.</returns>
    /// <exception cref="Refusal">The stage is locked, or cannot be fought this way.</exception>
    IReadOnlyList<Reward> Admit(Call call, OpenBattle battle);

    /// <summary>Gives what an ended battle brings, and says it in the answer. It is asked once for a battle, and never for practice.</summary>
    void Settle(Call call, OpenBattle battle, BattleEndRequestEntity report, BattleEndResultEntity answer);
}
