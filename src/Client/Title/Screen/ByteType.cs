namespace VEM.Title;

/// <summary>The unit in which the size of a download is shown. Each is 1024 times the previous one.</summary>
public enum ByteType
{
    Byte = 0,
    KB = 1,
    MB = 2,
    GB = 3,
}
