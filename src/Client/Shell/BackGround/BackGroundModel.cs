namespace VEM.BackGround;

/// <summary>The names of the background pictures.</summary>
public class BackGroundModel
{
    readonly Dictionary<BackGroundType, string> bgPathDictionary = [];

    public void SetBgPath(BackGroundType type, string path) => bgPathDictionary[type] = path;

    /// <summary>Returns the name of a picture; an empty text if the server has chosen none.</summary>
    public string GetBgPath(BackGroundType type) => bgPathDictionary.GetValueOrDefault(type, "");
}
