namespace VEM.Sound;

/// <summary>The sounds of the interface, by what they mean.</summary>
public static class Se
{
    /// <summary>A way to another part of the game.</summary>
    public const string Go = "SE_2001";

    /// <summary>A yes, and a button that starts something.</summary>
    public const string Decide = "SE_2002";

    /// <summary>A choice among several: a tab, an arrow, an icon.</summary>
    public const string Select = "SE_2003";

    /// <summary>A no, a way back, and whatever closes.</summary>
    public const string Cancel = "SE_2004";

    /// <summary>The title's start.</summary>
    public const string Start = "SE_2005";

    /// <summary>A popup or a notice appears.</summary>
    public const string Notice = "SE_2006";

    /// <summary>The player has received something.</summary>
    public const string Received = "SE_2008";

    /// <summary>A character answers a tap.</summary>
    public const string Poke = "SE_2009";

    /// <summary>A stamp comes down.</summary>
    public const string Stamp = "SE_2010";

    /// <summary>A lock breaks open.</summary>
    public const string Unlock = "SE_2011";

    /// <summary>A reward comes into view.</summary>
    public const string Appear = "SE_2012";

    /// <summary>A gauge runs; it loops.</summary>
    public const string Gauge = "SE_2013";
}
