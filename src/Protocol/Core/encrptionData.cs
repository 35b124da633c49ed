/// <summary>The body of a masked request.</summary>
public class encrptionData
{
    /// <summary>The request's JSON text, masked.</summary>
    public string enc = "";
}
