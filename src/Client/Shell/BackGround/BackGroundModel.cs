namespace VEM.BackGround;

/// <summary>The names of the backgrounds' pictures.</summary>
public class BackGroundModel
{
    readonly Dictionary<BackGroundType, string> bgPathDictionary = [];

    public void SetBgPath(BackGroundType type, string path) => bgPathDictionary[type] = path;

    /// <summary>An empty text when the server has named none.</summary>
    public string GetBgPath(BackGroundType type) => bgPathDictionary.GetValueOrDefault(type, "");
}
