namespace VEM.Server;

/// <summary>The equipment that a player has, and the room for it.</summary>
[Document("armory")]
public sealed class EquipmentBook
{
    public List<OwnedEquipment> Pieces { get; set; } = [];
    public int LastSerial { get; set; }

    /// <summary>How often slots were bought.</summary>
    public int Expansions { get; set; }

    /// <summary>The kinds that the player has ever had.</summary>
    public HashSet<int> Known { get; set; } = [];

    /// <summary>Of each part.</summary>
    public int Capacity => EquipmentGrowth.Values.Slots.First + Expansions * EquipmentGrowth.Values.Slots.Step;

    public OwnedEquipment? Find(int serial) => Pieces.Find(piece => piece.Serial == serial);

    /// <exception cref="Refusal">It is none of the player's.</exception>
    public OwnedEquipment Get(int serial) => Find(serial) ?? throw new Refusal("その装備は所持していません。");

    public IEnumerable<OwnedEquipment> Of(EquipmentPart part) => Pieces.Where(piece => piece.Kind.Part == part);

    /// <summary>In the order of the parts.</summary>
    public IEnumerable<OwnedEquipment> WornBy(int character) =>
        Pieces.Where(piece => piece.Wearer == character).OrderBy(piece => piece.Kind.Part);

    internal void Add(OwnedEquipment piece)
    {
        Pieces.Add(piece with { Serial = ++LastSerial });
        Known.Add(piece.Id);
    }
}

/// <summary>A piece of equipment that a player has.</summary>
public sealed record OwnedEquipment
{
    /// <summary>Of its kind.</summary>
    [KeyOf(typeof(EquipmentTable))]
    public required int Id { get; init; }

    /// <summary>Names this one piece. It rises in the order in which the player gained them, and is never given twice.</summary>
    public int Serial { get; init; }
    public int Level { get; set; } = 1;

    /// <summary>Gathered towards the next level.</summary>
    public int Exp { get; set; }
    public int LimitBreaks { get; set; }
    public int Resonance { get; set; }

    /// <summary>One for each frame, the rare one last; empty until it is awakened.</summary>
    public Enchant[] Enchants { get; set; } = [];

    /// <summary>What waits to be kept or dropped.</summary>
    public EnchantDraw? Drawn { get; set; }

    /// <summary>The character who wears it; 0 for nobody.</summary>
    [KeyOf(typeof(CharacterTable))]
    public int Wearer { get; set; }
    public bool IsLocked { get; set; }

    /// <summary>No list has shown it yet.</summary>
    public bool IsNew { get; set; }

    public Equipment Kind => EquipmentTable.Get(Id);
    public int MaxLevel => Kind.Grade.Caps[LimitBreaks] + Resonance * EquipmentGrowth.Values.ResonanceLevels;
    public bool IsAwakened => Enchants.Length > 0;

    /// <summary>It has grown as far as it can without awakening.</summary>
    public bool IsReadyToAwaken => Kind.CanResonate && !IsAwakened && LimitBreaks == Kind.Grade.MaxLimitBreaks && Level == MaxLevel;
    public int SaleCoins => Kind.Grade.Coins * (1 + LimitBreaks) + Kind.Grade.CoinsPerLevel * (Level - 1);
    public int SaleMedals => Kind.Grade.Medals * (1 + LimitBreaks);
}
