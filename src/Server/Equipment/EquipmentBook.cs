namespace VEM.Server;

/// <summary>The player's equipment, and the number of slots for it.</summary>
[Document("armory")]
public sealed class EquipmentBook
{
    public List<OwnedEquipment> Pieces { get; set; } = [];
    public int LastSerial { get; set; }

    /// <summary>How often slots have been bought.</summary>
    public int Expansions { get; set; }

    /// <summary>All kinds that the player has ever had.</summary>
    public HashSet<int> Known { get; set; } = [];

    /// <summary>The number of slots for each part.</summary>
    public int Capacity => EquipmentGrowth.Values.Slots.First + Expansions * EquipmentGrowth.Values.Slots.Step;

    public OwnedEquipment? Find(int serial) => Pieces.Find(piece => piece.Serial == serial);

    /// <exception cref="Refusal">The player doesn't own this piece.</exception>
    public OwnedEquipment Get(int serial) => Find(serial) ?? throw Refusal.Notice("その装備は所持していません。");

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

/// <summary>A piece of equipment that the player has.</summary>
public sealed record OwnedEquipment
{
    /// <summary>The id of its kind.</summary>
    [KeyOf(typeof(EquipmentTable))]
    public required int Id { get; init; }

    /// <summary>The id of this piece. They are numbered in the order in which they were obtained, and never used again.</summary>
    public int Serial { get; init; }
    public int Level { get; set; } = 1;

    /// <summary>The experience since the current level.</summary>
    public int Exp { get; set; }
    public int LimitBreaks { get; set; }
    public int Resonance { get; set; }

    /// <summary>One for each frame, with the rare one last; empty until it is awakened.</summary>
    public Enchant[] Enchants { get; set; } = [];

    /// <summary>A draw that has to be kept or discarded; null if there is none.</summary>
    public EnchantDraw? Drawn { get; set; }

    /// <summary>The character who wears it; 0 for none.</summary>
    [KeyOf(typeof(CharacterTable))]
    public int Wearer { get; set; }
    public bool IsLocked { get; set; }

    /// <summary>Whether it has not been shown in any list yet.</summary>
    public bool IsNew { get; set; }

    public Equipment Kind => EquipmentTable.Get(Id);
    public int MaxLevel => Kind.Grade.Caps[LimitBreaks] + Resonance * EquipmentGrowth.Values.ResonanceLevels;
    public bool IsAwakened => Enchants.Length > 0;

    /// <summary>Whether it has reached its maximum without awakening.</summary>
    public bool IsReadyToAwaken => Kind.CanResonate && !IsAwakened && LimitBreaks == Kind.Grade.MaxLimitBreaks && Level == MaxLevel;
    public int SaleCoins => Kind.Grade.Coins * (1 + LimitBreaks) + Kind.Grade.CoinsPerLevel * (Level - 1);
    public int SaleMedals => Kind.Grade.Medals * (1 + LimitBreaks);
}
