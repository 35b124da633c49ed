namespace VEM.Core;

/// <summary>A hole in a picture that covers the screen. With a range of 0 the screen is covered, with 1 it is completely visible.</summary>
public interface IFade
{
    float Range { get; set; }
}
