namespace VEM.Title;

/// <summary>The unit in which a download's size is shown; each is 1024 of the one before.</summary>
public enum ByteType
{
    Byte = 0,
    KB = 1,
    MB = 2,
    GB = 3,
}
