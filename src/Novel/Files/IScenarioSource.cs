namespace VEM.Novel;

/// <summary>The source of the scenarios' files.</summary>
public interface IScenarioSource
{
    /// <summary>Loads a file. It stays loaded until its last user has released it.</summary>
    /// <returns>Null if there is no such file.</returns>
    Task<T?> Load<T>(string fileName, CancellationToken unwanted)
        where T : class;

    /// <summary>Downloads files without loading them, so that no page has to wait for the network.</summary>
    Task Download(IEnumerable<string> fileNames, CancellationToken stop);
}
