namespace VEM.Assets;

public sealed class ResourceManager : Component;
