namespace VEM.Network.Domain;

/// <summary>
/// A record that is only sent, and already has its JSON. It stands in lists of the record that it derives from, for long records that
/// never change.
/// </summary>
public interface IWrittenRecord
{
    /// <summary>A JSON object, as <see cref="WireJson"/> writes it.</summary>
    byte[] Json { get; }
}
