using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>
/// The team for a battle: up to five characters from left to right, and up to two sisters. They don't have to belong to the player.
/// </summary>
public sealed record BattleTeam(BattleTeam.Member[] Members, params OwnedSister[] Sisters)
{
    /// <summary>The number of the voice line with which a sister enters.</summary>
    const int AssistLine = 11;

    public sealed record Member(OwnedCharacter Character, params EquipListEntity[] Worn)
    {
        /// <summary>Whether she belongs to another player, even if this one has the same character.</summary>
        public bool IsBorrowed { get; init; }
    }

    /// <summary>The saved team that was used; empty if the story has chosen the characters.</summary>
    public Team Formed { get; init; } = Team.Empty;

    /// <summary>Whether it has used up one of the day's rentals.</summary>
    public bool HasRental { get; init; }

    /// <summary>The ids of the characters who get experience, by lane; 0 for borrowed ones.</summary>
    public int[] Growing => [.. Members.Select(member => member.IsBorrowed ? 0 : member.Character.Id)];

    /// <summary>Creates a team from some of the player's own characters, with their equipment.</summary>
    public static BattleTeam Of(Call call, IEnumerable<OwnedCharacter> characters, params OwnedSister[] sisters) =>
        new([.. characters.Select(owned => new Member(owned, call.WornBy(owned)))], sisters);

    internal BattleStartUnitListEntity[] MemberRecords() => [.. Members.Select(AsFighter)];

    internal BattleStartUnitListEntity[] SisterRecords() => [.. Sisters.Select(AsSupporter)];

    static BattleStartUnitListEntity AsFighter(Member member, int lane)
    {
        (OwnedCharacter owned, Character who) = (member.Character, member.Character.Who);
        CharacterSkills skills = CharacterSkills.Of(who.Id);
        BattleStartUnitListEntity unit = Fighters.Of(
            $"player_{lane + 1}",
            who.Id,
            owned.StatsWith(member.Worn).Total(),
            who.Resist,
            BattleCommon.Values.Characters
        );
        unit.character_name = who.Name;
        unit.unit_name = who.Nickname;
        unit.unit_type = (int)NoteUnitType.Player;
        // The first two patterns of a figure are those of her two forms.
        unit.parts_pattern_id = unit.unit_view_type = owned.Form;
        unit.attr_type = (int)who.Attribute;
        unit.attack_type = (int)who.Attack;
        unit.camp = (int)who.Camps[0];
        unit.role = (int)who.Role;
        (unit.affiliation, unit.ai_type) = ((int)who.Affiliation, Tactics.OnAuto(owned).Number);
        unit.skill_data = [.. skills.Records(owned), .. member.Worn.SelectMany(EquipmentSkills.Records)];
        unit.specific_gauge_data = skills.Awakening?.AsRecord(who.Id) ?? new();
        return unit;
    }

    static BattleStartUnitListEntity AsSupporter(OwnedSister owned, int place) =>
        new()
        {
            unit_key = $"sister_{place + 1}",
            unit_id = owned.Id,
            unit_illust_id = owned.Id,
            unit_voice_id = owned.Id,
            assist_voice_id = AssistLine,
            character_name = owned.Who.Name,
            unit_name = owned.Who.Nickname,
            unit_type = (int)NoteUnitType.Player,
            attr_type = (int)owned.Who.Attribute,
            attack_type = (int)AttackKind.Magic,
            camp = (int)owned.Who.Camp,
            role = (int)owned.Who.Role,
            parts_pattern_id = 1,
            skill_cost = SisterSkills.FullGauge,
            skill_data = [.. SisterSkills.Of(owned.Id).Records(owned)],
            specific_gauge_data = new(),
        };
}
