using System.Collections.Frozen;

namespace VEM.Rules.Battle;

/// <summary>Collects the defences that have worked during a blow, so that each flashes only once when the blow is shown.</summary>
sealed class ZORBattleSkillEffectManager(IBattleListener? listener)
{
    const int MostRecords = 6;

    /// <summary>The first row that contains a part of the skill type's name determines the flash.</summary>
    static readonly (string[] Fragments, string Flash)[] Rows =
    [
        (["DamageDown", "DamageCut", "DamageLimit"], "BE_15009"),
        (["Aura"], "BE_15011"),
        (["DamageDrain"], "BE_15014"),
        (["Reflection", "HitBuff"], "BE_15016"),
        (["BuffReleaseBarrier"], "BE_15029"),
        (["HPBarrier"], "BE_15025"),
        (["StunBarrier"], "BE_15028"),
        (["Barrier"], "BE_15018"),
        (["DownNoteMove"], "BE_15030"),
    ];

    internal static readonly FrozenDictionary<SkillType, string?> Flashes = Enum.GetValues<SkillType>()
        .ToFrozenDictionary(type => type, string? (type) => Array.Find(Rows, row => row.Fragments.Any(type.ToString().Contains)).Flash);

    readonly List<Record> records = [];

    /// <param name="isSpent">Whether the defence broke or was used up, which has its own flash.</param>
    public void AddEffectData(SkillType type, ZORBattleNote note, bool isSpent = false)
    {
        string? flash = Flashes.GetValueOrDefault(type);
        if (records.Exists(record => record.Flash == flash && record.IsSpent == isSpent))
            return;
        if (records.Count >= MostRecords)
            records.RemoveAt(0);
        if (isSpent)
            records.RemoveAll(record => record.Flash == flash);
        records.Add(new Record(flash, note.Team, isSpent));
    }

    public void ShowEffect()
    {
        records.ForEach(Show);
        records.Clear();
    }

    /// <summary>Shows a barrier that a skill has broken.</summary>
    public void ShowBroken(SkillType type, ZORBattleTeam team) => Show(new Record(Flashes.GetValueOrDefault(type), team, IsSpent: true));

    void Show(Record record)
    {
        if (record.Flash != null)
            listener?.DefenceShown(record.Team, $"{record.Flash}_{(record.IsSpent ? 2 : 1)}");
    }

    readonly record struct Record(string? Flash, ZORBattleTeam Team, bool IsSpent);
}
