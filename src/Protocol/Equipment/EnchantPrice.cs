namespace VEM.Network.Domain;

/// <summary>The <c>cost_type</c> of a draw of enchants, which depends on what it changes.</summary>
public enum EnchantPrice
{
    NormalFrames = 1,
    NormalFramesValues = 2,
    OneFrame = 3,
    OneFrameValue = 4,
}
