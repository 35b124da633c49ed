namespace VEM.Sound;

/// <summary>The sounds of the interface, named after their meaning.</summary>
public static class Se
{
    /// <summary>For buttons that open another part of the game.</summary>
    public const string Go = "SE_2001";

    /// <summary>For a yes, and for buttons that start something.</summary>
    public const string Decide = "SE_2002";

    /// <summary>For choosing among several things, such as tabs, arrows and icons.</summary>
    public const string Select = "SE_2003";

    /// <summary>For a no, for going back, and for everything that closes.</summary>
    public const string Cancel = "SE_2004";

    /// <summary>Like <see cref="Cancel"/>, but in battles.</summary>
    public const string BattleCancel = "SE_2114";

    /// <summary>For the tap that starts the game on the title screen.</summary>
    public const string Start = "SE_2005";

    /// <summary>When a popup or a notice appears.</summary>
    public const string Notice = "SE_2006";

    /// <summary>When the player receives something.</summary>
    public const string Received = "SE_2008";

    /// <summary>When a character reacts to a tap.</summary>
    public const string Poke = "SE_2009";

    /// <summary>When a stamp is put on a card.</summary>
    public const string Stamp = "SE_2010";

    /// <summary>When a lock breaks open.</summary>
    public const string Unlock = "SE_2011";

    /// <summary>When a reward appears.</summary>
    public const string Appear = "SE_2012";

    /// <summary>While a gauge is filling. This sound is repeated.</summary>
    public const string Gauge = "SE_2013";
}
