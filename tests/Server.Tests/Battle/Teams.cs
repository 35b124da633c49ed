using VEM.Rules.Battle;

namespace VEM.Server.Tests;

/// <summary>The characters, sisters and teams that the tests of battles use.</summary>
static class Teams
{
    public const int Akari = 1001001;
    public const int Ruri = 1002001;
    public const int Kohaku = 1003001;
    public const int Mashiro = 1004001;
    public const int Kureha = 1005001;
    public const int Jin = 1006001;
    public const int Shion = 1007001;
    public const int Uta = 1008001;
    public const int Sora = 1009001;
    public const int Yoru = 1010001;
    public const int Tsubaki = 1011001;
    public const int Minato = 1012001;
    public const int Chitose = 1013001;
    public const int Yume = 1014001;
    public const int Kurou = 1015001;
    public const int Hisui = 1016001;
    public const int Azusa = 1017001;
    public const int Mugi = 1018001;
    public const int Hayato = 1019001;
    public const int Daichi = 1020001;
    public const int Nagisa = 1024001;
    public const int Polka = 1031001;
    public const int Zevavo = 1032001;
    public const int Roviru = 1045001;

    /// <summary>The characters with whom a new player begins.</summary>
    public static readonly int[] FirstFive = [Akari, Ruri, Kohaku, Uta, Sora];

    /// <summary>The sister whom every player has from the beginning, a little grown.</summary>
    public static readonly OwnedSister FirstSister = new()
    {
        Id = 2001001,
        SupportLevel = 3,
        ActiveLevel = 3,
    };

    /// <summary>Returns a team that is grown as usual at this level: a star every 20 levels, with skills and equipment to match.</summary>
    public static BattleTeam Usual(int level, params int[] characters) => new([.. characters.Select(id => UsualMember(id, level))]);

    public static BattleTeam Recommended(EncounterAtLevel opposition, params int[] characters) =>
        Usual(LevelFor(opposition.RecommendedPower, characters), characters);

    /// <summary>Returns the lowest level at which a usual team has this power, or the highest level if none is enough.</summary>
    public static int LevelFor(int power, params int[] characters)
    {
        int highest = CharacterGrowth.Values.Caps[^1];
        return Enumerable.Range(1, highest).FirstOrDefault(level => Usual(level, characters).Power() >= power, highest);
    }

    /// <summary>Returns a team with five stars, so that all skills are unlocked, but without equipment.</summary>
    public static BattleTeam Starred(int level, params int[] characters) =>
        new([.. characters.Select(id => new BattleTeam.Member(OwnedCharacter.FullyGrown(id) with { Level = level }))]);

    public static int Power(this BattleTeam team) => team.Members.Sum(member => member.Character.StatsWith(member.Worn).Power());

    /// <summary>
    /// Returns a random team that is fully grown. The teams for many numbers together contain every character, sister, piece of equipment
    /// and rare enchantment.
    /// </summary>
    public static BattleTeam Drawn(int number, int size)
    {
        BattleTeam.Member[] members =
        [
            .. Shuffled(number, CharacterTable.All, who => who.Id)
                .Take(size)
                .Select(who => new BattleTeam.Member(OwnedCharacter.FullyGrown(who.Id), [.. DrawnPieces(who, number + who.Id)])),
        ];
        var sisters = Shuffled(number, SisterTable.All, who => who.Id).Take(2);
        return new BattleTeam(members, [.. sisters.Select(who => OwnedSister.FullyGrown(who.Id))]);
    }

    /// <summary>Returns the rows of a table in a random order. A new row doesn't change the order of the others.</summary>
    static IEnumerable<T> Shuffled<T>(int number, IEnumerable<T> rows, Func<T, int> id) =>
        rows.OrderBy(row => new VEMRandom(unchecked(number * 1_000_003 + id(row))).Range(0, int.MaxValue));

    static IEnumerable<Network.Domain.EquipListEntity> DrawnPieces(Character wearer, int number)
    {
        foreach (
            var part in EquipmentTable
                .All.Where(kind => kind.Rarity > 1 && (kind.Owner == 0 || kind.Owner == wearer.Id))
                .GroupBy(kind => kind.Part)
        )
        {
            Equipment kind = part.FirstOrDefault(kind => kind.Owner == wearer.Id) ?? Shuffled(number, part, kind => kind.Id).First();
            EnchantKind rare = Shuffled(number + kind.Id, EnchantTable.All.Where(enchant => enchant.IsRare), enchant => enchant.Id).First();
            Enchant[] enchants = kind.CanResonate ? [new(rare.Id, rare.Most)] : [];
            yield return new OwnedEquipment
            {
                Id = kind.Id,
                Level = kind.Grade.Caps[0],
                Resonance = kind.MaxResonance,
                Enchants = enchants,
            }.AsEntity();
        }
    }

    static BattleTeam.Member UsualMember(int id, int level)
    {
        int step = Math.Min(1 + level / 20, CharacterGrowth.Values.MaxStars);
        OwnedCharacter fresh = OwnedCharacter.Fresh(id);
        OwnedCharacter owned = fresh with
        {
            Level = level,
            Stars = Math.Max(fresh.Stars, step),
            FirstSkillLevel = step,
            LoveLevel = level / 10,
        };
        int[] pieces = level switch
        {
            < 10 => [],
            < 30 => [10001, 20001],
            < 60 => [10002, 20002, 30001],
            _ => [10003, 20003, 30002],
        };
        return new(owned, [.. pieces.Select(piece => new OwnedEquipment { Id = piece, Level = level / 2 }.AsEntity())]);
    }
}
