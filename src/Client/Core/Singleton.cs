namespace VEM.Core;

/// <summary>The base of classes with a single instance, which is created on first use.</summary>
public abstract class Singleton<T>
    where T : Singleton<T>, new()
{
    static T? instance;

    public static T Instance => instance ??= new T();
}
