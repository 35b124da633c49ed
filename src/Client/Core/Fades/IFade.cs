namespace VEM.Core;

/// <summary>A cut-out that can be opened: 0 covers all, 1 is wholly open.</summary>
public interface IFade
{
    float Range { get; set; }
}
