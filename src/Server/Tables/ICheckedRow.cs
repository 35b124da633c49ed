namespace VEM.Server;

/// <summary>
/// A row of a table that finds what its author has forgotten or made impossible. <see cref="Tables"/> refuses such a row when it is read, so
/// that the author is told at once, and no player meets it.
/// </summary>
/// <remarks>It must not need other tables. <see cref="KeyOfAttribute"/> checks what a row says of them.</remarks>
interface ICheckedRow
{
    /// <summary>The id and the name by which the author finds the row.</summary>
    string Label { get; }

    /// <summary>One sentence for each fault.</summary>
    IEnumerable<string> Faults();
}
